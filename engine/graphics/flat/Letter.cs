namespace Playhouse.Engine.Graphics;

/// <summary>A drawn letter in the shared texture.</summary>
/// <param name="Generation">Of the shared texture; an older letter has to be drawn again.</param>
/// <param name="Place">Around the start of the letter's base line, in pixels.</param>
/// <param name="Part">Where it lies in the shared texture.</param>
readonly record struct Letter(int Generation, Area Place, Area Part);

/// <param name="Font">Number of the font.</param>
/// <param name="Size">Pixels.</param>
/// <param name="Outline">Quarter pixels around the letter.</param>
/// <param name="Blur">Quarter pixels.</param>
readonly record struct LetterKey(int Font, ushort Glyph, ushort Size, ushort Outline, ushort Blur);

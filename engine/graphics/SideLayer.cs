using Playhouse.Engine.Interface;

namespace Playhouse.Engine.Graphics;

/// <summary>One coat of what is seen beside the picture.</summary>
/// <param name="Place">Where the whole of <paramref name="Picture"/> or a band lies, in picture pixels from the top left.</param>
readonly record struct SideLayer(SideKind Kind, Color Tint, Texture? Picture = null, Area Place = default, Canvas? Canvas = null);

enum SideKind { Plain, Band, Painting, Edges, Canvas }

using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Puzzles.Coins;

/// <summary>Sparkles that wait until somebody wants them, in a colour of his choice.</summary>
sealed class GemShining(params Particles[] ShiningParticle) : Component
{
    public void SetShining(int id, Color color)
    {
        ShiningParticle[id].Colors = [color];
        ShiningParticle[id].Play();
    }
}

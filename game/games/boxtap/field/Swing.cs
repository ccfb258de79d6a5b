namespace Playhouse.Game.Games.BoxTap;

static class Swing
{
    /// <summary>Goes softly from 0 to 1 while time goes from 0 to 1, then back, and so on.</summary>
    public static float At(float time)
    {
        var way = 1 - MathF.Abs(time % 2 - 1);
        return way * way * (3 - 2 * way);
    }
}

/*
 * Opens a level of the box game through the shared Field.Play.
 */
using Playhouse.Stage.Play;
using Playhouse.Tests.Games.TapGame;

namespace Playhouse.Tests.Games.BoxTap;

static class Levels
{
    public static Player Play(int group, int level) => Field.Play("PokeCrate", group, level);
}

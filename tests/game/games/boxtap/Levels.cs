using Playhouse.Stage.Play;
using Playhouse.Tests.Game.TapGame;

namespace Playhouse.Tests.Game.BoxTap;

static class Levels
{
    public static Player Play(int group, int level) => Field.Play("PokeCrate", group, level);
}

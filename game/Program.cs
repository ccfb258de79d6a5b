namespace Playhouse.Game;

static class Program
{
    static int Main() => 0;
}

using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Gives every level another place than the one before. A resumed game gets its own again.</summary>
public sealed class RandomBackground(Texture[] textures) : OnePerScene<RandomBackground>
{
    const string IndexKey = "InApp_LumaBricks.RandomBackground.index";
    const int Redraws = 25;

    public void SetRandomBackground()
    {
        if (textures.Length == 0) return;
        var index = Random.Next(textures.Length);
        if (textures.Length > 1) index = Choose(index);
        Get<Image>().Picture = textures[index];
    }

    int Choose(int index)
    {
        var last = Run.Prefs.GetInt(IndexKey, -1);
        if (Run.Prefs.GetInt(ButtonResume.ResumeKey) == 1) return last >= 0 && last < textures.Length ? last : index;
        for (var i = 0; i < Redraws && index == last; i++) index = Random.Next(textures.Length);
        Run.Prefs.SetInt(IndexKey, index);
        return index;
    }
}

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

    Texture? coming;

    /// <summary>The number of the place that is shown.</summary>
    public int Place { get; private set; }

    public void SetRandomBackground()
    {
        if (coming == null) Prepare();
        Get<Image>().Picture = coming;
        Place = Array.IndexOf(textures, coming);
        coming = null;
    }

    /// <summary>Chooses the place of the level that comes, so that its picture is unpacked in time.</summary>
    public void Prepare()
    {
        if (textures.Length == 0) return;
        var index = Random.Next(textures.Length);
        coming = textures[textures.Length > 1 ? Choose(index) : index];
        coming.Foresee();
        if (Get<Image>().Picture != null) return;
        Get<Image>().Picture = coming;
        Place = Array.IndexOf(textures, coming);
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

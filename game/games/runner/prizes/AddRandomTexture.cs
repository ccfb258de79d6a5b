using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On the gifts of the street: each has one of three wrapping papers, and the box that is opened after the run has that of the last one.</summary>
public sealed class AddRandomTexture : Component
{
    static readonly PerRun<int> textureIndx = new(static () => 0);

    /// <summary>Which paper the last gift had.</summary>
    public static int TextureIndx { get => textureIndx.Value; set => textureIndx.Value = value; }

    public List<Texture> textures = [.. GiftBox.Papers];

    /// <summary>What is wrapped in it.</summary>
    public List<MeshVisual> rs = [];

    protected override void Wake()
    {
        TextureIndx = Random.Next(textures.Count);
        GiftBox.Wrap(rs, textures[TextureIndx]);
    }
}

namespace Playhouse.Engine.Graphics;

/// <summary>What has one colour that clips and tweens can change: sprites, texts, pictures of the interface.</summary>
public interface ITinted
{
    Color Tint { get; set; }
}

namespace Playhouse.Game.Hub.Painting;

/// <summary>Three brushes, the bucket and the eraser.</summary>
public enum Tool { Thin, Medium, Thick, Bucket, Eraser }

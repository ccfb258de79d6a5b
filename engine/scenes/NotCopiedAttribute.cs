namespace Playhouse.Engine.Scenes;

/// <summary>A field that a copy of the component starts without: handles and what only the living original owns.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotCopiedAttribute : Attribute;

namespace Playhouse.Engine.Content;

/// <summary>Content that needs the main thread before its first use, such as a texture's upload.</summary>
interface ISettles
{
    /// <summary>Does about a millisecond of that work; it is asked again until it is done.</summary>
    Settling Settle();
}

enum Settling { Waits, Works, Done }

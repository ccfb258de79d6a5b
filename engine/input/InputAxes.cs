/*
 * Answers an axis by name as a stick or mouse part plus a key part, clamped to -1 to 1.
 * Controls.TakeUpdate calls Glide once per update, which moves each key pair toward what its held
 * keys want; Smooth reads that gliding value, while Raw asks the keys anew. A name that neither
 * side knows gives 0.
 */
namespace Playhouse.Engine.Input;

/// <summary>Pairs of keys, the mouse and on-screen sticks as numbers from -1 to 1.</summary>
sealed class InputAxes(Controls controls)
{
    /// <summary>Full deflections that a key's axis glides in a second.</summary>
    const float GlideSpeed = 6;

    const float PartPerPixel = 0.05f, PartPerNotch = 0.1f;

    readonly Dictionary<string, KeyPair> keys = new()
    {
        ["Horizontal"] = new(Key.Left, Key.A, Key.Right, Key.D),
        ["Vertical"] = new(Key.Down, Key.S, Key.Up, Key.W),
        ["LookHorizontal"] = new(Key.J, Key.Q, Key.L, Key.E),
        ["LookVertical"] = new(Key.K, Key.PageDown, Key.I, Key.PageUp),
    };

    readonly Dictionary<string, float> sticks = [];

    public float Smooth(string name) => Math.Clamp(Stick(name) + (Keys(name)?.Gliding ?? 0), -1, 1);

    public float Raw(string name) => Math.Clamp(Stick(name) + (Keys(name)?.Raw(controls) ?? 0), -1, 1);

    public void Set(string name, float value) => sticks[name] = value;

    public void Glide()
    {
        foreach (var pair in keys.Values) pair.Glide(controls);
    }

    KeyPair? Keys(string name) => keys.GetValueOrDefault(name);

    float Stick(string name) => name switch
    {
        "Mouse X" => controls.MouseDelta.X * PartPerPixel,
        "Mouse Y" => controls.MouseDelta.Y * PartPerPixel,
        "Mouse ScrollWheel" => controls.Wheel * PartPerNotch,
        _ => sticks.GetValueOrDefault(name),
    };

    sealed class KeyPair(Key less, Key alsoLess, Key more, Key alsoMore)
    {
        public float Gliding { get; private set; }

        public int Raw(Controls controls) =>
            (controls.Held(more) || controls.Held(alsoMore) ? 1 : 0) - (controls.Held(less) || controls.Held(alsoLess) ? 1 : 0);

        public void Glide(Controls controls)
        {
            var wanted = Raw(controls);
            // A turn to the other side starts from the middle: at -0.5 with 1 wanted, Gliding
            // drops to 0 and then rises by one step.
            if (wanted * Gliding < 0) Gliding = 0;
            var step = GlideSpeed * (float)Time.Step;
            // The last step lands exactly on the wanted value, so the axis does not overshoot and
            // swing about it.
            Gliding = Math.Abs(wanted - Gliding) <= step ? wanted : Gliding + step * Math.Sign(wanted - Gliding);
        }
    }
}

using Playhouse.Engine.Device;
using Playhouse.Engine.Web;

namespace Playhouse.Engine;

public sealed partial class Run
{
    /// <summary>What the machine is and can.</summary>
    public Machine Device { get; private set; } = null!;

    /// <summary>Requests to servers, answered in the background.</summary>
    public WebClient Web { get; private set; } = null!;

    partial void CreateDevice()
    {
        Device = new(this);
        Web = new(Time, Device.Network, Log);
    }
}

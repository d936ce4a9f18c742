using Tarvenor.Rules;
using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Resources;

/// <summary>The amount of a resource at a certain time, and its growth since then. The key is the resource's name.</summary>
[Table("resource")]
public sealed class ResourceRow : Row
{
    public double Amount { get; set; }
    public long Since { get; set; }
    public double AddPerSecond { get; set; }
    public double SubPerSecond { get; set; }
    public double Most { get; set; }
    public double Safe { get; set; }

    internal ResourceStock Stock => new(Amount, Since, AddPerSecond, SubPerSecond, Most, Safe);
}

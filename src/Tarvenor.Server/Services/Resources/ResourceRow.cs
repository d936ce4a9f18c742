using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Resources;

/// How much a player had of one resource at a certain time. Its key is the resource's name.
[Table("resource")]
public sealed class ResourceRow : Row
{
    public double Amount { get; set; }
    public long Since { get; set; }
}

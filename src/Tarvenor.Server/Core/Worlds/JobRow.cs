using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Core.Worlds;

/// Something that happens at a certain time, whether the program runs then or not.
[Table("job")]
public sealed class JobRow : Row
{
    public long Id { get; set; }
    public long Due { get; set; }
    public string Kind { get; set; } = "";
    public long Player { get; set; }
    public string Target { get; set; } = "";
}

using Tarvenor.Frame.Services;

namespace Tarvenor.Model.Ceremonies;

/// <summary>An offline double that sends nothing, so every order counts as refused.</summary>
public sealed class FakeCeremoniesService : FakeService, ICeremoniesService
{
    public override string ServiceName => "ceremony";
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    public Promise Start(long id, int ankhs) => new();
    public Promise Cancel(long id) => new();
    public Promise Claim(long id, string source) => new();
    public Promise Generate(long id, bool forceCleanup, int ankhs) => new();
}

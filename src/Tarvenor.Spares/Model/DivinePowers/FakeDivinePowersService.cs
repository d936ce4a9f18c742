/*
 * Accepts divine power orders and does nothing with them: each returns a fresh promise that
 * nothing here settles, so code waiting for an answer does not go on.
 */
using Tarvenor.Frame.Services;

namespace Tarvenor.Model.DivinePowers;

/// <summary>An offline double that sends nothing, so every order counts as refused.</summary>
public sealed class FakeDivinePowersService : FakeService, IDivinePowersService
{
    public override string ServiceName => "divinepower";
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    public Promise Upgrade(string id, UiDivinePowerGroup group, int targetLevel, int ankhsCosts) => new();
    public Promise Activate(string id, UiDivinePowerGroup group, int ankhsCosts) => new();
    public Promise Cancel(string id, UiDivinePowerGroup group, int targetLevel) => new();
}

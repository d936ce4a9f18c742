/*
 * Turns each statistic that the server pushes into a StatReceivedSignal and ignores any other
 * response.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Stats;

/// <summary>Passes on the statistics that the server pushes.</summary>
public sealed class StatsService : TvService, IStatsService
{
    static readonly Type[] s_associatedResponses = [typeof(Shr.PlayerStat)];

    [Inject] public StatReceivedSignal StatReceivedSignal { get; set; }

    public override string ServiceName => "stats";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        // No promise is resolved here, because this service sends no requests that could wait for
        // one.
        if (response is Shr.PlayerStat stat) StatReceivedSignal.Dispatch(stat);
    }
}

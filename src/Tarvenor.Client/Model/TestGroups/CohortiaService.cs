/*
 * Asks the server for the player's groups in the tests of CohortiaActiveTests, and spreads the
 * answer. The groups go out on TestsReceived, whose command stores them in CohortiaModel; then the
 * daily shop is signalled, and last the promise is resolved.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Model.TestGroups;

/// <summary>Requests the player's test groups once per login.</summary>
public sealed class CohortiaService : TvService, ICohortiaService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.CohortiaTestGroups)];

    [Inject] public CohortiaTestsReceivedSignal TestsReceived { get; set; }
    [Inject] public UiShowDailyShopOfferSignal DailyShopOfferSignal { get; set; }

    public override string ServiceName => "cohortia";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.CohortiaTestGroups> UpdateTestDataForUser()
    {
        var request = new Req.CohortiaTests();
        request.tests.AddRange(CohortiaActiveTests.ActiveTestNames);
        return Ask<Resp.CohortiaTestGroups>("group", request);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is not Resp.CohortiaTestGroups groups) return;
        TestsReceived.Dispatch(groups);
        // Has to follow TestsReceived, so that a listener that asks CohortiaModel for a group
        // finds the new answer, not the previous one.
        DailyShopOfferSignal.Dispatch();
        ResolvePromise(groups);
    }
}

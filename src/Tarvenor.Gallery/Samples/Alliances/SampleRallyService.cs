/*
 * Stands in for the rally service once BindDoubles has substituted it. Requests are answered at
 * once with blank records and orders with an empty answer, so what a preview shows comes from
 * RallyModel, as SampleRallies.Call filled it.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Model.Rallies;

namespace Tarvenor.Gallery.Samples.Alliances;

/// <summary>An offline double for rallies. It accepts every order without changing the rallies.</summary>
sealed class SampleRallyService : FakeService, IRallyService, ISampleData
{
    public override string ServiceName => "rally";
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    public void BindDoubles(Binder binder) => binder.Substitute<IRallyService, SampleRallyService>();
    /// <summary>
    /// Adds nothing, because rallies appear only in previews that ask for them.
    /// </summary>
    public void Fill(Binder binder, long now) { }

    public Promise<Resp.RallyDetailList> RequestRallyDetailList() => Answer(new Resp.RallyDetailList());
    public Promise<Resp.RallyDetail> RequestRallyDetail(long rallyId) => Answer(new Resp.RallyDetail());
    /// <summary>
    /// The ids are ignored: the answer is the same blank list for any of them.
    /// </summary>
    public Promise<Resp.RallyDetailList> RequestRallyDetails(List<long> rallyIds) => RequestRallyDetailList();
    public void RequestAllUnknownDetails() => AnswerEmpty();
    public void RequestAllDetails() => AnswerEmpty();

    public Promise StopRally(long rallyId) => AnswerEmpty();
    public Promise LeaveRally(long rallyId) => AnswerEmpty();
    public Promise KickRallyParticipant(long rallyId, int playerId) => AnswerEmpty();
}

/*
 * Holds the ceremonies by id and tells the rest of the client when they change. Initialize, Update
 * and Remove each look for a claimable ceremony, then change the dictionary, and end in EndUpdate,
 * which sends the signals. The look must come first: after the change, a ceremony that was
 * announced before could not be told from a new one.
 */
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Model.Notifications;

namespace Tarvenor.Model.Ceremonies;

/// <summary>The ceremonies on offer and under way.</summary>
public sealed class CeremoniesModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.Ceremony> m_ceremonies;

    public CeremoniesModel() => m_ceremonies = new(this, 8);

    [Inject] public CeremoniesModelUpdatedSignal UpdateSignal { get; set; }
    [Inject] public CeremonyFinishedSignal FinishedSignal { get; set; }
    [Inject] public NotificationCeremonySignal CeremonyProductionSignal { get; set; }

    public void Initialize(List<Resp.Ceremony> ceremonies)
    {
        bool wasClaimable = GetClaimableCeremony() != null;
        m_ceremonies.Clear();
        // Of two entries with the same id the first stays, and the second is only reported.
        foreach (var ceremony in ceremonies)
            if (!m_ceremonies.TryAdd(ceremony.id, ceremony)) Records.ReportDouble(this, ceremony.id);
        EndUpdate(announce: !wasClaimable);
    }

    /// <summary>Replacing any stored ceremony announces a claimable one again.</summary>
    public void Update(Resp.Ceremony ceremony)
    {
        bool announce = m_ceremonies.ContainsKey(ceremony.id) || GetClaimableCeremony() == null;
        m_ceremonies[ceremony.id] = ceremony;
        EndUpdate(announce);
    }

    public void Remove(Resp.Ceremony ceremony)
    {
        bool wasClaimable = GetClaimableCeremony() != null;
        bool wasStored = m_ceremonies.Remove(ceremony.id);
        // An announcing removal had nothing claimable before it, so just the production signal can
        // follow. An unknown id still sends UpdateSignal.
        EndUpdate(announce: wasStored && !wasClaimable);
    }

    public ProtobufDictionary<long, Resp.Ceremony> GetCeremonies() => m_ceremonies;

    /// <summary>
    /// A missing worshipProduction makes the comparison null &gt; 0, which is false, so such a
    /// ceremony does not match.
    /// </summary>
    public Resp.Ceremony? GetCeremonyInProgress() => Find(static ceremony => ceremony.worshipProduction?.doneAt > 0);
    public Resp.Ceremony? GetClaimableCeremony() => Find(static ceremony => ceremony.status == Resp.CeremonyStatus.CeremonyStatus_CLAIMABLE);

    void EndUpdate(bool announce)
    {
        // Goes out even when nothing is announced, and after the dictionary has changed, so that
        // listeners read the new state.
        UpdateSignal.Dispatch();
        if (!announce) return;
        if (GetClaimableCeremony() is { } claimable) FinishedSignal.Dispatch(claimable.id, claimable.name);
        // A ceremony that is not running withdraws the reminder.
        if ((GetCeremonyInProgress() ?? m_ceremonies.Values.LastOrDefault()) is { } ceremony) CeremonyProductionSignal.Dispatch(ceremony);
    }

    /// <summary>Views ask every second, so this does not allocate.</summary>
    Resp.Ceremony? Find(Predicate<Resp.Ceremony> matches)
    {
        foreach (var ceremony in m_ceremonies.Values)
            if (matches(ceremony)) return ceremony;
        return null;
    }
}

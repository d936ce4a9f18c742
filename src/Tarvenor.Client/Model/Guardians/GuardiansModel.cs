/*
 * Keeps the guardian records in one dictionary by unique id, and beside it two lists of names that
 * tell the player's own guardians from captives. Initialize refills all three, while Update and
 * Remove change one record together with the list that `isOwn` picks, so the caller has to decide
 * whose guardian it is. ModelChangedSignal goes out once the data is in place, and the more
 * specific signals follow it.
 */
using Tarvenor.Core;
using Tarvenor.Frame;
using static Tarvenor.Proto.Response.GuardianState;

namespace Tarvenor.Model.Guardians;

/// <summary>The player's own guardians, and the guardians of others that the player holds captive.</summary>
public sealed class GuardiansModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.Guardian> m_guardians;
    readonly List<UniqueGuardianStruct> m_ownGuardians = new(12);
    readonly List<UniqueGuardianStruct> m_enemyGuardians = new(4);

    public GuardiansModel() => m_guardians = new(this, 12);

    [Inject] public GuardiansModelChangedSignal ModelChangedSignal { get; set; }
    [Inject] public GuardianSummonedSignal GuardianSummonedSignal { get; set; }
    [Inject] public GuardianEvolvedSignal GuardianEvolvedSignal { get; set; }
    [Inject] public GuardianStateChangedSignal StateChangedSignal { get; set; }
    [Inject] public GuardianRemovedSignal GuardianRemovedSignal { get; set; }

    public ProtobufDictionary<long, Resp.Guardian> GetAllGuardians() => m_guardians;
    public IReadOnlyList<UniqueGuardianStruct> GetOwnGuardians() => m_ownGuardians;
    public IReadOnlyList<UniqueGuardianStruct> GetEnemyGuardians() => m_enemyGuardians;
    public Resp.Guardian? GetByUniqueId(long id) => m_guardians.GetValueOrNull(id);

    /// <summary>A player has at most one of a kind.</summary>
    public Resp.Guardian? Get(string? guardianId, int ownerId)
    {
        // The dictionary is keyed by unique id, so a search by kind and owner has to scan it. A
        // record without an owner never matches, and the letter case of the kind counts here,
        // unlike in `Names`.
        foreach (var guardian in m_guardians.Values)
            if (guardian.guardianId == guardianId && guardian.owner?.id == ownerId) return guardian;
        return null;
    }

    /// <summary>Lists the guardians in reverse order.</summary>
    public void Initialize(List<Resp.Guardian> own, List<Resp.Guardian> captured)
    {
        // Fill only appends, so without this a second call would list the names twice.
        Clear();
        Fill(m_ownGuardians, own);
        Fill(m_enemyGuardians, captured);
        ModelChangedSignal.Dispatch();
    }

    /// <summary>
    /// Sends no signal; Initialize does so after refilling.
    /// </summary>
    public void Clear()
    {
        m_guardians.Clear();
        m_ownGuardians.Clear();
        m_enemyGuardians.Clear();
    }

    public void Update(Resp.Guardian guardian, bool isOwn)
    {
        var names = isOwn ? m_ownGuardians : m_enemyGuardians;
        bool isNew = !names.Exists(name => name.Names(guardian));
        if (isNew) names.Add(NameOf(guardian));
        var before = GetByUniqueId(guardian.id);
        // Worked out before the new record is stored, while `before` still holds the old values. A
        // summoned guardian stored at level 2 that arrives at level 3 has evolved; one that was
        // not stored has not, as `before` is null.
        bool hasEvolved = before?.state == GuardianState_SUMMONED && before.evolutionLevel < guardian.evolutionLevel;
        // Without an old record both states are equal, so no state change is signalled below.
        var change = new GuardianStateChange(before?.state ?? guardian.state, guardian.state);      // the old record is reused once the new one is stored
        m_guardians[guardian.id] = guardian;
        ModelChangedSignal.Dispatch();

        // For captives, the general signal above is the only one.
        if (!isOwn) return;
        if (change.m_old != change.m_new) StateChangedSignal.Dispatch(guardian, change);
        // A guardian new to the list counts as summoned, whatever its level, so one update never
        // signals both.
        if (isNew) GuardianSummonedSignal.Dispatch(guardian.guardianId);
        else if (hasEvolved) GuardianEvolvedSignal.Dispatch(guardian.guardianId, guardian.evolutionLevel);
    }

    /// <summary>Returns false, and changes nothing, if the guardian is not stored.</summary>
    public bool Remove(Resp.Guardian guardian, bool isOwn)
    {
        if (!m_guardians.Remove(guardian.id)) return false;
        (isOwn ? m_ownGuardians : m_enemyGuardians).Remove(NameOf(guardian));
        ModelChangedSignal.Dispatch();
        // The state is read from the record passed in, not from the stored one.
        if (!isOwn && guardian.state == GuardianState_TOBESACRIFICED)
            GuardianRemovedSignal.Dispatch(new(guardian.id, guardian.guardianId, guardian.owner?.name ?? "", guardian.owner?.alliance?.tag ?? ""));
        return true;
    }

    /// <summary>
    /// The owner -1 stands for a missing one, as in `UniqueGuardianStruct.Null`.
    /// </summary>
    static UniqueGuardianStruct NameOf(Resp.Guardian guardian) => new(guardian.guardianId, guardian.owner?.id ?? -1);

    void Fill(List<UniqueGuardianStruct> names, List<Resp.Guardian> guardians) => Records.ApplyBackwards(this, guardians, guardian =>
    {
        m_guardians.Add(guardian.id, guardian);
        names.Add(NameOf(guardian));
    });
}

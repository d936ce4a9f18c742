using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Guardians;

// STAND-IN(guardians): the model is filled at the login only; answers and pushes do not update it.
/// The player's guardians, and those of others that he holds captive.
public sealed class GuardiansModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.Guardian> m_guardians;
    readonly List<UniqueGuardianStruct> m_ownGuardians = new(12);
    readonly List<UniqueGuardianStruct> m_enemyGuardians = new(4);

    public GuardiansModel() => m_guardians = new(this, 12);

    [Inject] public GuardiansModelChangedSignal ModelChangedSignal { get; set; }

    public IReadOnlyList<UniqueGuardianStruct> OwnGuardians => m_ownGuardians;
    public IReadOnlyList<UniqueGuardianStruct> EnemyGuardians => m_enemyGuardians;

    public void Initialize(List<Resp.Guardian> own, List<Resp.Guardian> captured)
    {
        m_guardians.Clear();
        Fill(m_ownGuardians, own);
        Fill(m_enemyGuardians, captured);
        ModelChangedSignal.Dispatch();
    }

    public Resp.Guardian? GetByUniqueId(long id) => m_guardians.GetValueOrNull(id);

    /// A player has at most one of a kind.
    public Resp.Guardian? Get(string? guardianId, int ownerId)
    {
        foreach (var guardian in m_guardians.Values)
            if (guardian.guardianId == guardianId && guardian.owner?.id == ownerId) return guardian;
        return null;
    }

    void Fill(List<UniqueGuardianStruct> names, List<Resp.Guardian> guardians)
    {
        names.Clear();
        Records.Apply(this, guardians, guardian =>
        {
            m_guardians.Add(guardian.id, guardian);
            names.Add(new(guardian.guardianId, guardian.owner?.id ?? -1));
        });
    }
}

/*
 * Tells who owns and who holds a guardian, and whether captives can be sacrificed. The alliance
 * checks walk the enemy or own list of `GuardiansModel`, turn each entry into its unique id, and
 * test the state before they ask for owner or captor.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Guardians;

/// <summary>Who holds whose guardians.</summary>
public sealed partial class GuardianDataProvider
{
    public UiPlayerInfo GetOwner(long uniqueId) => Find(uniqueId) is { } guardian ? new(guardian.owner) : UiPlayerInfo.m_null;
    /// <summary>
    /// Two cases end in `m_null`: an unknown guardian, and one that nobody has captured.
    /// </summary>
    public UiPlayerInfo GetCaptor(long uniqueId) => Find(uniqueId)?.capturedBy is { } captor ? new(captor) : UiPlayerInfo.m_null;
    public bool HasEnemyGuardianCaptured() => GuardiansModel.GetEnemyGuardians().Count > 0;

    public bool HasCapturedTheirGuardian(string allianceTag) =>
        GuardiansModel.GetEnemyGuardians().Any(guardian =>
            GetUniqueId(guardian) is var id && IsCaptive(GetState(id)) && GetOwner(id).allianceTag == allianceTag);
    public bool HasCapturedYourGuardian(string allianceTag) =>
        GuardiansModel.GetOwnGuardians().Any(guardian =>
            GetUniqueId(guardian) is var id && IsCaptive(GetState(id)) && GetCaptor(id).allianceTag == allianceTag);

    /// <summary>
    /// `Captured` alone is not enough here, though `IsCaptive` accepts it.
    /// </summary>
    public bool CanSacrifice()
    {
        foreach (var guardian in GuardiansModel.GetEnemyGuardians())
            if (GetState(GetUniqueId(guardian)) == UiGuardianState.ToBeSacrificed) return true;
        return false;
    }

    /// <summary>
    /// An unknown guardian costs -1, not 0, so that it does not look free.
    /// </summary>
    public float GetSacrificeCost(long uniqueId) => Find(uniqueId) is { } guardian ? GuardianRules.SacrificeCost(guardian.level, guardian.evolutionLevel) : -1;

    static bool IsCaptive(UiGuardianState state) => state is UiGuardianState.Captured or UiGuardianState.ToBeSacrificed;
}

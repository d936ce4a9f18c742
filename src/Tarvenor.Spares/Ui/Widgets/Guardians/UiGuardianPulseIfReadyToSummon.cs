/*
 * Enables the pulse only if the owner is the player, the unique id is negative, so no such
 * guardian exists yet, and the material is ready.
 */
using Tarvenor.Ui.Widgets.Loops;

namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>Pulses while the player can summon the guardian.</summary>
public sealed class UiGuardianPulseIfReadyToSummon : UiGuardianDecorator
{
    [Authored] public UiAlphaPulse m_alphaPulse;

    public override void OnApply(string guardianId, int ownerId) =>
        m_alphaPulse.Enabled = IsOwn(ownerId) && Guardians.GetUniqueId(guardianId, ownerId) < 0 && IsMaterialReady(guardianId, ownerId);
}

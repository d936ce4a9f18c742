/*
 * Offers the sharing box after a legendary guardian has been summoned, if the feature flag allows
 * it. PostConstruct subscribes to the summoning signal; its handler does not open the box but
 * registers ShowSharingMessageBox for the next time that all dialogs are closed. PreDestruct
 * undoes both.
 */
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Model.Guardians;
using Tarvenor.Rules.Tables;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Invites players to share the game when they have summoned something rare.</summary>
public sealed partial class UiMessageBoxManager
{
    /// <summary>
    /// Filled once from the guardian table. Ids are compared without regard to case, so a signal's
    /// spelling may differ from the table's in that.
    /// </summary>
    static readonly HashSet<string> s_openWhenGuardiansSummoned = new(
        GuardianTable.All.Where(kind => kind.Rarity == Resp.GuardianRarity.GuardianRarity_LEGENDARY).Select(kind => kind.Id), StringComparer.OrdinalIgnoreCase);

    [Inject] public GuardianSummonedSignal GuardianSummonedSignal { get; set; }
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }

    public override void PostConstruct()
    {
        base.PostConstruct();
        GuardianSummonedSignal.AddListener(OpenWhenGuardianSummoned);
    }

    protected override void PreDestruct()
    {
        GuardianSummonedSignal.RemoveListener(OpenWhenGuardianSummoned);
        // A box may still be waiting for the dialogs to close; without this the signal would call
        // a manager that is gone.
        AllDialogsClosedSignal.RemoveListener(ShowSharingMessageBox);
        base.PreDestruct();
    }

    /// <summary>The box waits until the player is back in the city.</summary>
    void OpenWhenGuardianSummoned(string guardianType)
    {
        if (Data.FeatureFlagDataProvider.IsFeatureActive(FeatureFlags.SOCIAL_ALLOW_SHARE) && s_openWhenGuardiansSummoned.Contains(guardianType))
            AllDialogsClosedSignal.AddOnce(ShowSharingMessageBox);
    }
}

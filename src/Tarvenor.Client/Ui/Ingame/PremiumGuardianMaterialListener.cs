/*
 * Listens for gained guardian material and queues a popup if the guardian is premium and not yet
 * summoned. The popup opener gets two callbacks that work on the shared m_guardianId:
 * SelectGuardian hands the id to the selection and clears it, and IsExpired tells whether the
 * popup still has a subject.
 */
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Popups;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Ingame;

/// <summary>Queues a popup when the player gains material for a premium guardian that is not summoned yet.</summary>
public sealed class PremiumGuardianMaterialListener : UiView
{
    /// <summary>The guardian whose popup is pending.</summary>
    string? m_guardianId;

    [Inject] public GuardianMaterialAddedSignal GuardianMaterialAddedSignal { get; set; }
    [Inject] public UiPopupAutoOpener PopupAutoOpener { get; set; }

    public override void PostConstruct()
    {
        base.PostConstruct();
        GuardianMaterialAddedSignal.AddListener(OnMaterialAdded);
    }

    protected override void PreDestruct()
    {
        GuardianMaterialAddedSignal.RemoveListener(OnMaterialAdded);
        base.PreDestruct();
    }

    void OnMaterialAdded(string guardianId)
    {
        if (!Data.GuardianDataProvider.IsPremiumGuardian(guardianId) || Data.GuardianDataProvider.GuardianAlreadySummoned(guardianId)) return;
        // One id is kept, so a later gain replaces an earlier one that is still pending.
        m_guardianId = guardianId;
        PopupAutoOpener.Enqueue(DialogType.PremiumGuardianMaterialAdded, SelectGuardian, IsExpired);
    }

    void SelectGuardian()
    {
        SelectionModel.SelectedGuardian = new(m_guardianId, Data.PlayerDataProvider.GetId());
        m_guardianId = null;
    }

    /// <summary>
    /// True once SelectGuardian has cleared the id, or if the guardian was summoned while the popup
    /// was queued.
    /// </summary>
    bool IsExpired() => string.IsNullOrEmpty(m_guardianId) || Data.GuardianDataProvider.GuardianAlreadySummoned(m_guardianId);
}

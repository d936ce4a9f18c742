/*
 * Shows the guardian that is currently selected, with its material, and offers to buy more or to
 * go on to summoning. Each content update reads the selection again and stores the id, which the
 * summon button later uses to open the guardian screen. The click handlers are set once, on the
 * first frame.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Announces new material for a guardian of the shop, and leads to the guardian once there is enough.</summary>
public sealed class UiPremiumGuardianNewMaterialPopup : UiServerDrivenView
{
    [Inject] public GuardianMaterialSource MaterialSource { get; set; }

    [Authored] public Plate m_frame;
    [Authored] public UiGuardianImage m_headerImage;
    [Authored] public Text m_guardianName;
    [Authored] public UiQualityColor m_qualityColor;
    [Authored] public UiGuardianMaterialDecorator m_simpleGuardianMaterialDecorator;
    [Authored] public UiButton m_closeButton, m_buyButton, m_summonButton;

    string m_guardianId = "";

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_guardianId = SelectionModel.SelectedGuardian.m_guardianId ?? "";
        // Without a selection the popup keeps what it last showed.
        if (m_guardianId == "") return;
        int me = Data.PlayerDataProvider.GetId();
        m_headerImage.Apply(m_guardianId, me);
        m_simpleGuardianMaterialDecorator.Apply(m_guardianId, me);
        m_guardianName.Value = UiTextTools.GetGuardianName(m_guardianId) ?? "";
        m_qualityColor.SetGuardianRarity((int)Data.GuardianDataProvider.GetGuardianRarity(m_guardianId), forceUpdate: true);
        // Guardians without a scheme, or with one whose colours are unknown, fall back to the
        // standard card look. This also resets the frame after a guardian that had its own
        // colours.
        m_frame.Look = UiGuardianTeaserSchemes.GetColorScheme(m_guardianId)?.Card ?? Looks.Card;
        // The buy button disappears when there is no source of material, whereas the summon button
        // below stays visible and is only disabled.
        m_buyButton.SceneObject.SetActive(MaterialSource.Exists);
        m_summonButton.SetEnabled(Data.GuardianDataProvider.CanSummon(m_guardianId, Data.GuardianDataProvider.GetUniqueIdOwn(m_guardianId)));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_closeButton.SetClickCallback(_ => DialogManager?.CloseCurrent() ?? false);
        m_buyButton.SetClickCallback(OnBuyClicked);
        m_summonButton.SetClickCallback(OnSummonClicked);
        // Names the kinds of change that should refresh the popup, guardian data and city
        // resources.
        UpdateEventType(UiLogicEventType.GuardianData | UiLogicEventType.CityResources);
    }

    bool OnBuyClicked(UiButton button)
    {
        MaterialSource.Open();
        return true;
    }

    bool OnSummonClicked(UiButton button)
    {
        // Set before the screen opens, so that the source of the visit is already known there.
        // Summoning itself does not happen here.
        SelectionModel.GuardianDetailVisitSource = UiGuardianDetailVisitSource.EvolveSummonShortcut;
        return GuardianScreen.Open(m_guardianId);
    }
}

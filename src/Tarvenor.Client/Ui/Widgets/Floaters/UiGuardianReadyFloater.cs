/*
 * Offers a shortcut to a guardian that can be summoned or evolved. FindGuardian looks for one when
 * the models or the scene change, stores its id and fills in the caption, picture and rarity
 * colour. IsEnabled hides the floater while the id is empty, and OnClick hands the id to
 * SelectionModel before the dialog opens.
 */
using Tarvenor.Model.CityResources;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Widgets.Floaters;

/// <summary>Appears while the player can summon or evolve a guardian, and opens the guardian's screen.</summary>
public sealed class UiGuardianReadyFloater : UiOpenDialogFloater
{
    const string LOCAKEY_SUMMONABLE = "base.guardians.floater_label_summonable", LOCAKEY_EVOLVABLE = "base.guardians.floater_label_evolvable";

    /// <summary>
    /// Empty while no guardian is ready. IsEnabled, FindGuardian and OnClick all rely on this
    /// value.
    /// </summary>
    string m_guardianTargetId = "";

    public UiGuardianReadyFloater() => m_dialogType = DialogType.Guardian;

    [Inject] public GuardiansModelChangedSignal GuardiansModelChangedSignal { get; set; }
    [Inject] public CityResourcesModelChangedSignal CityResourcesModelChangedSignal { get; set; }

    [Authored] public UiIcon m_guardianImage;
    [Authored] public UiQualityColor m_rarityIndicator;

    public override bool IsEnabled() => base.IsEnabled() && m_guardianTargetId != "";

    public override bool OnClick(UiButton button)
    {
        // Chosen anew at each click, so the type set in the constructor is just the starting
        // value.
        m_dialogType = Data.FeatureFlagDataProvider.IsCraftingEnabled() ? DialogType.Guardian : DialogType.Guardian3DView;
        // The selection must be set before base.OnClick, which opens the dialog.
        SelectionModel.SelectedGuardian = new(m_guardianTargetId, Data.PlayerDataProvider.GetId());
        SelectionModel.GuardianDetailVisitSource = UiGuardianDetailVisitSource.EvolveSummonShortcut;
        return base.OnClick(button);
    }

    public override void PostConstruct()
    {
        GuardiansModelChangedSignal.AddListener(FindGuardian);
        CityResourcesModelChangedSignal.AddListener(FindGuardian);
        SceneSwitched.AddListener(FindGuardian);            // only then can its picture be found
        // Searches before base.PostConstruct, whose visibility check then already sees the id. The
        // check at the end of FindGuardian is held back until construction is complete.
        FindGuardian();
        base.PostConstruct();
    }

    protected override void PreDestruct()
    {
        GuardiansModelChangedSignal.RemoveListener(FindGuardian);
        CityResourcesModelChangedSignal.RemoveListener(FindGuardian);
        SceneSwitched.RemoveListener(FindGuardian);
        base.PreDestruct();
    }

    void FindGuardian()
    {
        m_guardianTargetId = Data.GuardianDataProvider.FindAnyEvolvableOrSummonableGuardian(out bool summonable);
        // Without a guardian the old caption and picture stay as they are, because the floater is
        // about to be hidden.
        if (m_guardianTargetId != "")
        {
            m_caption!.Value = UiTextTools.Localize(summonable ? LOCAKEY_SUMMONABLE : LOCAKEY_EVOLVABLE);
            m_guardianImage.SetGuardian(m_guardianTargetId);
            m_rarityIndicator.SetGuardianRarity((int)Data.GuardianDataProvider.GetGuardianRarity(m_guardianTargetId), forceUpdate: true);
        }
        if (PostConstructCompleted) UpdateVisibility();
    }
}

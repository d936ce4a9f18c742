/*
 * Shows one preset as free, set or locked, and carries out what a click means in that state. The
 * list gives it an id through Initialize; the view model and the editor are reached through the
 * bar. Use applies the preset's army at once, while Save sends an order and marks the preset as
 * applied only after the answer. Edit opens the popup with Save as its callback, so a new preset
 * and a changed one are saved the same way.
 */
using Tarvenor.Model.MarchPresets;
using Tarvenor.Model.Vip;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.MarchSetups.Presets;

/// <summary>One preset. A click marches with its army, or saves the present one where the place is free.</summary>
public sealed class UiMarchSetupPresetSlot : UiListEntry
{
    const string LOCA_USE_OR_OVERWRITE_HEAD = "base.setuparmy.preset_popup_use_or_overwrite_head";
    const string LOCA_USE_OR_OVERWRITE_MSG = "base.setuparmy.preset_popup_use_or_overwrite_msg";
    const string LOCA_BUTTON_LABEL_USE = "base.setuparmy.preset_popup_button_label_use";
    const string LOCA_BUTTON_LABEL_OVERWRITE = "base.setuparmy.preset_popup_button_label_overwrite";

    [Inject] public MarchPresetOrders Orders { get; set; }

    [Authored] public UiMarchSetupPresetBar m_presetBar;
    [Authored] public UiButton m_entryButton;
    [Authored] public RowPart m_row;
    [Authored] public SceneObject m_lockedSymbol, m_setableSymbol;
    [Authored] public Text m_label;

    public int PresetId { get; private set; }

    static IMarchPresetDataProvider Presets => Data.MarchPresetDataProvider;

    /// <summary>
    /// Read anew each time, so it follows the bar and is null after the bar's Dispose.
    /// </summary>
    UiMarchSetupViewModel? Army => m_presetBar.ViewModel;

    public void Initialize(int presetId)
    {
        // Must be set first, as GetNeededVipLevel below reads it.
        PresetId = presetId;
        bool isSet = Presets.IsSet(presetId), isLocked = Presets.IsLocked(presetId);
        m_row.Closed = isLocked;
        // A colour text that can't be read leaves the row without a mark.
        m_row.Mark = isSet && Color.TryHex(Presets.GetHexColor(presetId), out var color) ? color : null;
        m_lockedSymbol.SetActive(isLocked);
        m_setableSymbol.SetActive(!isSet && !isLocked);
        // A set preset shows its name even if it is locked. A locked VIP place without a preset
        // shows the level it needs, and other places stay blank.
        m_label.Value = isSet ? Presets.GetName(presetId) : isLocked && Presets.IsVipPreset(presetId)
            ? UiTextTools.Fill("base.setuparmy.vip_level", UiTextTools.FormatVipLevel(GetNeededVipLevel())) : "";
        // Locked slots remain clickable, because the click explains how to unlock them. Others
        // need a view model with available troops.
        m_entryButton.SetEnabled(Presets.IsModelInitialized() && (isLocked || Army?.HasAnyTroopAvailable() == true));
        m_entryButton.SetOrder(MarchPresetOrders.KeyOf(presetId));
    }

    /// <summary>Asks for the preset's name and colour, and saves the present army with them.</summary>
    public void Edit() => m_presetBar.m_presetEditor.Open(PresetId, Save);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_entryButton.SetClickCallback(_ => OnSlotClicked());
    }

    bool OnSlotClicked()
    {
        if (Army == null) return false;
        // The order of the cases matters: a lock comes before everything else, and a second click
        // on the selected preset edits it. Another set preset is used at once if no army put
        // together by hand would be lost by it; otherwise the player is asked whether to use or
        // overwrite it.
        if (Presets.IsLocked(PresetId)) ShowHowToUnlock();
        else if (Selected || !Presets.IsSet(PresetId)) Edit();
        else if (Army.AppliedPresetId != -1 || Army.IsMarchDefaultSetup || Army.IsEmptySetup || Army.IsSetupEqualsPreset(PresetId)) Use();
        else
            MessageBox?.ShowTwoOptionsWithCancelDialog(LOCA_USE_OR_OVERWRITE_HEAD, LOCA_USE_OR_OVERWRITE_MSG,
                LOCA_BUTTON_LABEL_USE, LOCA_BUTTON_LABEL_OVERWRITE, _ => Use(), _ =>
                {
                    Save(PresetId, Presets.GetName(PresetId), Presets.GetHexColor(PresetId));
                    return true;
                }, null, negative: false);
        return true;
    }

    bool Use()
    {
        // Applying comes before selecting. The other way round, a change reported while the old
        // preset still counts as applied would make the bar drop the new selection.
        Army?.ApplyMarchPreset(PresetId);
        m_presetBar.SelectPreset(PresetId);
        return true;
    }

    /// <summary>The army is the preset once the server has saved it.</summary>
    void Save(int presetId, string name, string hexColor)
    {
        // The local variable holds on to this army, so that the callback can tell whether it is
        // still the current one.
        if (Army is not { } army) return;
        // Checked again here, as the preset may have become locked while the popup was open.
        if (Presets.IsLocked(presetId))
        {
            ShowHowToUnlock();
            return;
        }
        // The preset in use keeps its army, of which only a part may be at home.
        var saved = army.AppliedPresetId == presetId && Presets.GetPresetArmySetup(presetId) is { } preset ? preset : army.GetArmySetup();
        Dictionary<UiTroopId, int> troops = [];
        saved.GetAllTroops(troops);
        Orders.Set(presetId, troops, saved.GuardianId ?? "", name, hexColor, done: () =>
        {
            // The answer may come late. If the dialog now has another army, or the player has
            // changed this one, it must not be marked as the preset.
            if (Army != army || !army.IsSetupEqualsPreset(presetId)) return;
            // The applied id is set before the selection, since the bar drops a selection that
            // differs from it.
            army.ForceAppliedPresetId(presetId);
            m_presetBar.SelectPreset(presetId);
        });
    }

    /// <summary>
    /// The levels are looked up from zero: id 101 asks for 0 and id 103 for 2. It is meant for VIP
    /// presets only, as a regular id would give a negative number.
    /// </summary>
    int GetNeededVipLevel() => Data.StartupDataModel.VipFeatures.GetUnlockLevelForMarchPreset(PresetId - UiMarchSetupPresetList.FIRST_VIP_ID);

    void ShowHowToUnlock()
    {
        // Regular presets get a plain message, since no VIP level unlocks them.
        if (!Presets.IsVipPreset(PresetId))
        {
            MessageBox?.ShowMarchPresetLocked();
            return;
        }
        int level = GetNeededVipLevel();
        // With level 6 needed, a player at level 4 is told that the level is too low. At level 6
        // or above the level suffices, so the reason given is that VIP is not active.
        var restriction = Data.PlayerDataProvider.GetVipLevel() < level ? VipRestriction.LevelTooLow : VipRestriction.VipNotActive;
        OverlayStack?.Push(OverlayType.BecomeVip, new VipOverlayContext(restriction, level));
    }
}

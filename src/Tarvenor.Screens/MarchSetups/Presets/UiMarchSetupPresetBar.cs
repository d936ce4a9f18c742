/*
 * Shows which preset is selected and lets the player rename, edit or delete it. Initialize ties
 * the bar to the view model of the current march and Dispose unties it, so the two must be called
 * in pairs. The selected id is kept both here and in the preset list, and SelectPreset sets the
 * two together. When the view model reports another applied preset, the selection is dropped.
 * Changes are sent through MarchPresetOrders, and the display is drawn from the data provider.
 */
using Tarvenor.Frame.Logins;
using Tarvenor.Model.MarchPresets;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.MarchSetups.Presets;

/// <summary>The armies that the player has saved, and the name of the one that marches now.</summary>
public sealed class UiMarchSetupPresetBar : UiServerDrivenView
{
    /// <summary>
    /// Lies outside the ids of the slots, which start at 1.
    /// </summary>
    public const int NO_PRESET = -1;

    const string LOCA_PRESET_INDEXED_FORMAT = "base.setuparmy.preset_indexed";
    const string LOCA_PRESET = "base.setuparmy.preset";
    const string LOCA_PRESET_NONE_AVAILABLE = "base.setuparmy.preset_none_available";
    const string LOCA_PRESET_NONE = "base.setuparmy.preset_none";
    const int ONE_DAY_IN_SECONDS = 86400;

    int m_selectedPresetId = NO_PRESET;

    [Inject] public IMarchPresetService MarchPresetService { get; set; }
    [Inject] public MarchPresetOrders Orders { get; set; }
    [Inject] public LoginCompletedSignal LoginCompletedSignal { get; set; }

    [Authored] public Text m_idLabel;
    [Authored] public InputField m_nameInputField;
    [Authored] public UiButton m_editButton, m_deleteButton;
    [Authored] public UiMarchSetupPresetList m_presetList;
    [Authored] public UiMarchSetupPresetPopup m_presetEditor;

    public UiMarchSetupViewModel? ViewModel { get; private set; }

    public void Initialize(UiMarchSetupViewModel viewModel)
    {
        ViewModel = viewModel;
        // The view model outlives the dialog, so this handler must be removed again in Dispose.
        viewModel.OnDataChanged += OnViewModelChanged;
        // Returns early if no preset was selected before.
        SelectPreset(NO_PRESET);
        // The slots ask the new view model whether troops are available, so they must be refilled
        // even if the selection stays the same.
        m_presetList.NotifyDirty();
    }

    public void Dispose()
    {
        // Must come before the field is cleared, as the view model can't be reached afterwards.
        ViewModel?.OnDataChanged -= OnViewModelChanged;
        ViewModel = null;
    }

    /// <param name="id">-1 for none.</param>
    public void SelectPreset(int id)
    {
        // Comes before the early return, so that the list marks its entry even when the id is the
        // same.
        m_presetList.SelectPreset(id);
        if (id == m_selectedPresetId) return;
        m_selectedPresetId = id;
        NotifyDirty();
    }

    /// <summary>Presets of VIPs continue the numbers of the regular ones.</summary>
    public static string GetPresetDefaultName(int id)
    {
        var presets = Data.MarchPresetDataProvider;
        // VIP ids start at 101 but are shown without a gap. With 5 regular presets, id 102 becomes
        // 102 - 101 + 1 + 5 = 7, while the regular id 3 stays 3.
        int index = presets.IsVipPreset(id) ? id - UiMarchSetupPresetList.FIRST_VIP_ID + 1 + presets.GetMaxDivinePowerPresetCount() : id;
        return UiTextTools.Fill(LOCA_PRESET_INDEXED_FORMAT, index);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isSelected = m_selectedPresetId != NO_PRESET;
        m_idLabel.Value = isSelected ? GetPresetDefaultName(m_selectedPresetId) : UiTextTools.Localize(LOCA_PRESET);
        m_nameInputField.Interactable = isSelected;
        m_nameInputField.Get<FieldPart>()!.Face.Enabled = isSelected;       // otherwise the hint would seem to be a list that can be opened
        m_nameInputField.CharacterLimit = Data.StartupDataModel.GetPresetNameMaxLength();
        // While the player types, the field is left alone, or an update from the server would wipe
        // out the input. Setting it silently keeps the code's own change from being taken for an
        // edit.
        if (!m_nameInputField.Focused) m_nameInputField.SetSilently(isSelected ? Data.MarchPresetDataProvider.GetName(m_selectedPresetId) : "");
        m_nameInputField.Hint!.Get<Text>()!.Value =
            UiTextTools.Localize(Data.MarchPresetDataProvider.GetMarchPresetCount() > 0 ? LOCA_PRESET_NONE : LOCA_PRESET_NONE_AVAILABLE);
        // A locked preset can still be deleted, but not edited.
        m_editButton.SceneObject.SetActive(isSelected && !Data.MarchPresetDataProvider.IsLocked(m_selectedPresetId));
        m_deleteButton.SceneObject.SetActive(isSelected);
        // The key ties the button to the orders of this preset and so has to follow the selection.
        m_deleteButton.SetOrder(MarchPresetOrders.KeyOf(m_selectedPresetId));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.TroopData | UiLogicEventType.MarchPresets);
        m_nameInputField.Ended += OnNameEdited;
        m_editButton.SetClickCallback(_ => m_presetList.EditSelected());
        m_deleteButton.SetClickCallback(_ => OnDeleteClick());
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        LoginCompletedSignal.AddListener(RequestPresetsIfNeeded);
        // The login may be complete before this view listens, so the check also runs at once.
        RequestPresetsIfNeeded();
    }

    protected override void RemoveListeners()
    {
        LoginCompletedSignal.RemoveListener(RequestPresetsIfNeeded);
        base.RemoveListeners();
    }

    /// <summary>The server changes presets only when the player does, so a list is good for a day.</summary>
    void RequestPresetsIfNeeded()
    {
        var presets = Data.MarchPresetDataProvider;
        // Asks for the list if none has arrived yet or the last one is more than 86400 seconds
        // old.
        if (!presets.IsModelInitialized() || Data.ServerTimeModel.CurrentTime - presets.GetLastUpdateTimeStamp() > ONE_DAY_IN_SECONDS)
            MarchPresetService.List();
    }

    /// <summary>An army that was changed by hand is no preset any more.</summary>
    void OnViewModelChanged()
    {
        // The view model can't be null here, because the handler is attached only while it is set.
        if (m_selectedPresetId != NO_PRESET && ViewModel!.AppliedPresetId != m_selectedPresetId) SelectPreset(NO_PRESET);
    }

    void OnNameEdited(string name)
    {
        // Leaving the field without a change sends nothing to the server.
        if (m_selectedPresetId == NO_PRESET || name == Data.MarchPresetDataProvider.GetName(m_selectedPresetId)) return;
        // Blank names are not sent. In that case, or if the order is not accepted or fails later,
        // the redraw puts the saved name back into the field.
        if (string.IsNullOrWhiteSpace(name) || !Orders.Rename(m_selectedPresetId, name, failed: _ => NotifyDirty())) NotifyDirty();
    }

    /// <summary>By the time of the answer, another preset may be selected.</summary>
    bool OnDeleteClick()
    {
        // Keeps the id for the callback, since the field can change before the answer.
        int deleted = m_selectedPresetId;
        return Orders.Delete(deleted, done: () =>
        {
            if (m_selectedPresetId == deleted) SelectPreset(NO_PRESET);
        });
    }
}

/*
 * Edits the name and colour of one preset and hands the result to the caller's callback, without
 * saving anything itself. Open stores the id and the callback and fills the fields; OnAccept reads
 * them back, calls the callback and closes. Cancelling closes without the callback.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.MarchSetups.Presets;

/// <summary>Asks for the name and the colour of a preset.</summary>
public sealed class UiMarchSetupPresetPopup : UiView
{
    public delegate void SaveCallback(int presetId, string name, string hexColor);

    int m_selectedPresetId;
    SaveCallback? m_onSaveCallBack;

    [Authored] public UiOpenCloseAnimator m_openCloseAnimator;
    [Authored] public Text m_dialogHeadline, m_saveBtnLabel;
    [Authored] public InputField m_nameInput;
    [Authored] public UiPresetPopupColorList m_presetIconList;
    [Authored] public UiButton m_cancelButton, m_acceptButton;

    /// <summary>
    /// Reads the preset chosen in Open, so the id must be stored before this is used. A preset with
    /// no name or a blank one gets its numbered default.
    /// </summary>
    string CurrentName => Data.MarchPresetDataProvider.GetName(m_selectedPresetId) is { } name && !string.IsNullOrWhiteSpace(name)
        ? name : UiMarchSetupPresetBar.GetPresetDefaultName(m_selectedPresetId);

    public void Open(int presetId, SaveCallback onSave)
    {
        (m_selectedPresetId, m_onSaveCallBack) = (presetId, onSave);
        // Only the headline depends on whether the preset exists; the rest works alike for new and
        // saved ones.
        bool isSet = Data.MarchPresetDataProvider.IsSet(presetId);
        m_dialogHeadline.Value = UiTextTools.Localize(isSet ? "base.setuparmy.preset_popup_edit_head" : "base.setuparmy.preset_popup_create_head");
        m_saveBtnLabel.Value = UiTextTools.Localize("base.ui.save");
        m_nameInput.CharacterLimit = Data.StartupDataModel.GetPresetNameMaxLength();
        m_nameInput.SetSilently(CurrentName);
        m_openCloseAnimator.Open();
        m_nameInput.Offer();
        m_presetIconList.SetSelectedEntryByHexColor(Data.MarchPresetDataProvider.GetHexColor(presetId));
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_cancelButton.SetClickCallback(_ => Close());
        m_acceptButton.SetClickCallback(_ => OnAccept());
        // Submitting the text goes through the button, so both ways of accepting share one path.
        m_nameInput.Submitted += _ => m_acceptButton.PerformClick();
    }

    bool OnAccept()
    {
        string name = m_nameInput.Text.Trim();
        // A name of nothing but spaces is empty after trimming and is replaced by the current one,
        // so the callback gets no blank name.
        m_onSaveCallBack?.Invoke(m_selectedPresetId, name == "" ? CurrentName : name, m_presetIconList.GetSelectedHexColor());
        return Close();
    }

    bool Close()
    {
        m_openCloseAnimator.Close();
        return true;
    }
}

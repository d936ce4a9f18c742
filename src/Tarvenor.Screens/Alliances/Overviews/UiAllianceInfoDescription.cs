using Tarvenor.Model.Alliances;

namespace Tarvenor.Ui.Screens.Alliances.Overviews;

/// <summary>The public description of the player's alliance, which its leaders can edit here.</summary>
public sealed class UiAllianceInfoDescription : UiAllianceInfoDescriptionBase, IClickMeaning
{
    [Authored] public InputField m_input;
    [Authored] public UiAllianceInfoEditIcon m_editIcon;

    /// <summary>What the server has not accepted, or the player has left with Escape. The next edit begins with it.</summary>
    string? m_unsaved;

    [Inject] public AllianceOrders Orders { get; set; }
    [Inject] public IAlliancesService AlliancesService { get; set; }

    /// <summary>The icon begins and ends the input, so that a double click must count once.</summary>
    int IClickMeaning.ClickMeaning => m_input.Focused ? 1 : 0;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (!m_input.Focused) m_input.SetSilently(GetDescription());
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_input.Interactable = false;
        m_input.Ended += OnEndEdit;
        m_input.Changed += text =>
        {
            // After Escape, `UiInputFieldTextOnBackPreserver` puts the typed words back. If there are none, the player may have deleted the text by mistake.
            if (m_input is { Cancelled: true, Focused: false } && text.Trim() != "") m_unsaved = text;
        };
        m_editIcon.OnEditClicked += OnEditIconClicked;
    }

    protected override void OnAllianceIdChanged()
    {
        m_editIcon.AllianceId = AllianceId;
        m_unsaved = null;
        base.OnAllianceIdChanged();
    }

    /// <summary>The icon lies within the field, so that a click on it does not end the input by itself.</summary>
    void OnEditIconClicked()
    {
        if (m_input.Focused)
        {
            EventSystem.Current?.Selected = null;
            return;
        }
        m_input.CharacterLimit = IsInternal
            ? Data.StartupDataModel.GetAllianceInternalDescriptionMaxLength() : Data.StartupDataModel.GetAllianceDescriptionMaxLength();
        m_input.SetSilently(m_unsaved ?? Written);
        m_input.Interactable = true;
        m_input.Activate();
    }

    void OnEndEdit(string text)
    {
        m_input.Interactable = false;
        NotifyDirty();
        m_unsaved = null;
        if (m_input.Cancelled || text.Trim() == Written) return;
        int alliance = AllianceId;
        Orders.EditText(IsInternal, text, done: () => AlliancesService.Detail(alliance), failed: _ => m_unsaved = text);
    }
}

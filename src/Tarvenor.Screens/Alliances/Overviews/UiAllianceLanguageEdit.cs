/*
 * Shows the alliance's language as text, or as a dropdown to those who may edit it. A choice goes
 * out through Orders, while UpdateContent sets the dropdown from the provider again, which also
 * takes back a choice that failed.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Widgets.Languages;

namespace Tarvenor.Ui.Screens.Alliances.Overviews;

/// <summary>The language of an alliance, with a dropdown for its leader.</summary>
public sealed class UiAllianceLanguageEdit : UiAllianceView
{
    [Authored] public UiLanguageComponent m_language;
    [Authored] public Dropdown m_dropdown;

    [Inject] public AllianceOrders Orders { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        string language = Provider.GetAllianceLanguage(AllianceId);
        m_language.SetLanguage(language);
        bool canEdit = HasPermission(UiAlliancePermission.EditLanguage);
        m_dropdown.SceneObject.SetActive(canEdit);
        m_language.m_text?.SceneObject.SetActive(!canEdit);
        // An open dropdown is left alone, so that an update does not change it while the player
        // chooses.
        if (!m_dropdown.IsOpen) m_dropdown.Value = Math.Max(0, Array.IndexOf(AllianceLanguages.All, language));
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateEventType(UiLogicEventType.AllianceData | UiLogicEventType.AllianceDetailData);
        // Names must have the same order as All, because an option's index is looked up in All.
        m_dropdown.SetOptions(AllianceLanguages.Names);
        m_dropdown.Changed += OnLanguageChanged;
    }

    /// <summary>Also called when the dropdown is updated from the alliance's data.</summary>
    void OnLanguageChanged(int option)
    {
        string language = AllianceLanguages.All[option];
        // Without this check, setting the dropdown from the data could send an order.
        if (language == Provider.GetAllianceLanguage(AllianceId)) return;
        if (!Orders.Edit(service => service.EditLanguage(language), failed: _ => NotifyDirty())) NotifyDirty();
    }
}

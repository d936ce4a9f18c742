using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Languages;

namespace Tarvenor.Ui.Screens.Alliances.Lists;

/// <summary>The search field for an alliance's name or tag. While a search is running, further input starts one more search after it.</summary>
public sealed class AllianceSearchComponent : UiServerDrivenView
{
    [Authored] public InputField m_searchInputField;
    /// <summary>Limits the results to one language. The first option allows all.</summary>
    [Authored] public Dropdown m_language;
    /// <summary>Keeps its place in the layout while it is empty. Otherwise the buttons below would move away from the click that ends the input.</summary>
    [Authored] public Text m_error;

    readonly AllianceSearchModel m_searchModel = new();
    /// <summary>What was searched for since the field was opened. The list may have gone back to the suggestions before.</summary>
    string m_searched = "";
    bool m_searchDirty;

    [Inject] public UiSearchAllianceTriggeredSignal AlliancesSearchSignal { get; set; }
    [Inject] public UiSearchAllianceErrorSignal SearchAllianceErrorSignal { get; set; }

    static int ShortestQuery => Math.Min(Data.StartupDataModel.GetAllianceTagCharMin(), Data.StartupDataModel.GetAllianceNameCharMin());

    /// <summary>Searches for the content of the field, unless it was searched for already. Returns false if it is too short.</summary>
    public bool Submit()
    {
        m_searchInputField.EndEditing();
        if (m_searchModel.m_input != m_searched) Search(m_searchModel.m_input);
        return IsValid(m_searchModel.m_input);
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_searchInputField.Validator = UiTextTools.ValidateAllianceTag;
        m_searchInputField.Ended += OnInput;
        m_language.SetOptions(AllianceLanguages.Names.Prepend(UiTextTools.Localize("base.alliances.any_language")));
        m_language.Changed += OnLanguage;
        m_searchModel.Answered += OnAnswered;
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        m_searchInputField.CharacterLimit = Data.StartupDataModel.GetAllianceNameCharLimit();
        m_language.SceneObject.SetActive(Data.FeatureFlagDataProvider.IsAllianceLanguageFlagsEnabled());
        ShowError("");
        m_searched = "";
        m_searchInputField.SetSilently(m_searchModel.m_input);
        m_searchInputField.Offer();
    }

    /// <summary>An empty query restores the suggested alliances.</summary>
    static bool IsValid(string query) => query == "" || query.Length >= ShortestQuery;

    void OnInput(string text)
    {
        string query = text.Trim();
        if (IsActiveAndEnabled && query != m_searchModel.m_input) Search(query);
    }

    void Search(string query)
    {
        m_searchModel.m_input = m_searched = query;
        if (IsValid(query)) Send();
        else ShowError(UiTextTools.Fill("base.errors.alliance_error_search_name_too_short", ShortestQuery));
    }

    void OnLanguage(int option)
    {
        m_searchModel.m_language = option == 0 ? "" : AllianceLanguages.All[option - 1];
        if (IsValid(m_searchModel.m_input)) Send();
    }

    void Send()
    {
        m_searchDirty = m_searchModel.m_isRunning;
        if (m_searchDirty) return;
        ShowError("");
        AlliancesSearchSignal.Dispatch(m_searchModel);
    }

    void OnAnswered(int count)
    {
        if (m_searchDirty) Send();
        else ShowError(count > 0 ? "" : UiTextTools.Localize("base.errors.alliance_error_search_no_results"));
    }

    void ShowError(string text)
    {
        if (text != "") SearchAllianceErrorSignal.Dispatch(text);
        m_error.Value = text;
    }
}

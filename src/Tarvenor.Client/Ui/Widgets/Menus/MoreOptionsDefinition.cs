/*
 * Holds the entries of the "More" menu as data, with a default list built by the helpers Entry,
 * Section and Dialog. GetVisibleOptions makes a new, filtered list at each call: it drops hidden
 * entries, then those whose feature flag is known to be off. OptionsList hands out the stored list
 * itself, unfiltered, so a change made through it changes this asset.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Menus;

/// <summary>The entries of the "More" menu.</summary>
public sealed class MoreOptionsDefinition : DataAsset
{
    public enum OptionType
    {
        /// <summary>
        /// Zero, and so the type of an entry that sets none. Dialog() relies on this, so another
        /// member at 0 would change what its entries do.
        /// </summary>
        OpenDialog = 0,
        VisitBuilding = 1,
        OpenOptionSection = 2,
        OpenSupportPage = 3,
        OpenWebLink = 4,
        OpenPlayerProfile = 5,
        Share = 6,
        OpenPrivacyPage = 7,
        SelectLanguage = 8,
    }

    /// <summary>One entry. Which of the targets counts depends on the type.</summary>
    public sealed class OptionEntry
    {
        public OptionType m_optionType;
        public string m_labelKey = "";
        /// <summary>Group and key of its icon.</summary>
        public string m_sprite = "";
        /// <summary>
        /// Tested before the flag, so a hidden entry stays out even if its feature is on.
        /// </summary>
        public bool m_hidden;
        /// <summary>If empty, the entry does not depend on a feature flag.</summary>
        public string m_featureFlag = "";
        public DialogType m_dialogToOpen = DialogType.Invalid;
        public UiBuildingType m_buildingToVisit;
        public OptionsSectionMode m_optionsSectionMode;
        public string m_data = "";
    }

    /// <summary>
    /// KEYS is put before the short key of an entry: "profile" becomes "base.more_options.profile".
    /// </summary>
    const string CRAFTING_FLAG = "ENABLE_CRAFTING", WORLDS_FLAG = "MULTI_WORLD_SELECTION", KEYS = "base.more_options.";

    /// <summary>
    /// The filter keeps this order, so entries appear in it as they stand here.
    /// </summary>
    public List<OptionEntry> m_options =
    [
        Entry(OptionType.OpenPlayerProfile, "profile", "action/m_playerProfile"),
        Dialog("system_mail", "action/m_systemMessages", DialogType.Mail),
        Dialog("leaderboards", "action/m_allianceLeaderBoard", DialogType.Leaderboards),
        Dialog("guardians", "guardiantype/Elemental_Fire", DialogType.Guardian),
        Dialog("crafting_book", "action/m_craftingBook", DialogType.CraftingBook, CRAFTING_FLAG),
        Dialog("bonuses", "action/m_modifierOverview", DialogType.Modifiers),
        Section("options", "action/m_settings", OptionsSectionMode.Options),
        Section("account", "action/m_account", OptionsSectionMode.Account),
        Dialog("worlds", "action/m_map", DialogType.WorldSelection, WORLDS_FLAG),
        Entry(OptionType.SelectLanguage, "language", "action/m_language"),
        Dialog("quick_guide", "action/m_quickGuide", DialogType.QuickGuide),
        Entry(OptionType.OpenSupportPage, "support", "action/m_support"),
        Entry(OptionType.OpenPrivacyPage, "privacy", "action/m_privacy"),
        Section("legal", "resource/m_warScroll", OptionsSectionMode.Legal),
        Entry(OptionType.Share, "share", "action/m_share"),
    ];

    public List<OptionEntry> OptionsList => m_options;

    /// <summary>Entries with a feature flag are included until the flags are known.</summary>
    public List<OptionEntry> GetVisibleOptions() => m_options.FindAll(o => !o.m_hidden && (o.m_featureFlag == "" || IsOn(o.m_featureFlag)));

    /// <summary>
    /// The pattern fails if the view data or the provider is null, or if the flags are not
    /// initialized; each case counts as on. Only initialized flags are asked. A list fetched before
    /// that moment is not updated, so the caller has to fetch it again.
    /// </summary>
    static bool IsOn(string flag) => UiView.Data?.FeatureFlagDataProvider is not { FeatureFlagsInitialized: true } flags || flags.IsFeatureActive(flag);

    static OptionEntry Entry(OptionType type, string key, string icon) => new() { m_optionType = type, m_labelKey = KEYS + key, m_sprite = icon };
    /// <summary>
    /// Sets the options dialog as well as the section, so both targets are filled for these
    /// entries.
    /// </summary>
    static OptionEntry Section(string key, string icon, OptionsSectionMode section) => new()
    {
        m_optionType = OptionType.OpenOptionSection,
        m_labelKey = KEYS + key,
        m_sprite = icon,
        m_dialogToOpen = DialogType.Options,
        m_optionsSectionMode = section,
    };
    /// <summary>
    /// An empty flag means that the entry is not tied to a feature.
    /// </summary>
    static OptionEntry Dialog(string key, string icon, DialogType dialog, string flag = "") =>
        new() { m_labelKey = KEYS + key, m_sprite = icon, m_dialogToOpen = dialog, m_featureFlag = flag };
}

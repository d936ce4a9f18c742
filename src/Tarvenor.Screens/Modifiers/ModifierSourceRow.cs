/*
 * Shows one source of a bonus as picture, two lines and a value. Build creates the row with empty
 * texts and wires it; after that ShowSource or ShowSummary fills it, both through Show. ShowSource
 * works out picture and second line from the player's data, while ShowSummary takes them from the
 * caller. Both set the colours again, so a row can change from one use to the other.
 */
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Modifiers;

/// <summary>A row that names one source of a bonus, what exactly grants it, and how much it adds.</summary>
public sealed class ModifierSourceRow : Component
{
    /// <summary>
    /// Icon is the fallback picture for when no granting building or city guardian is known, and
    /// Value colours the amount. ShowSource indexes this table directly, so a source without an
    /// entry throws. ModifierShare.Of can yield every member of UiModifierSource but Invalid and
    /// March, so a new member needs a line here.
    /// </summary>
    static readonly Dictionary<UiModifierSource, (string Icon, Color Value)> s_looks = new()
    {
        [UiModifierSource.Building] = ("action/m_city", Theme.Sand100),
        [UiModifierSource.DivinePower] = ("building/TempleOfWar", Theme.Sand100),
        [UiModifierSource.Alliance] = ("action/m_alliances", Theme.Turquoise400),
        [UiModifierSource.Territory] = ("action/m_allianceBuildingsTerritory", Theme.Sand100),
        [UiModifierSource.SacrificedGuardian] = ("building/Cage", Theme.Sand100),
        [UiModifierSource.CityGuardian] = ("building/Pit", Theme.Sky),
        [UiModifierSource.ItemBoost] = ("action/m_inventory", Theme.Positive),
        [UiModifierSource.Vip] = ("action/m_vipFeatures", Theme.Gold400),
        [UiModifierSource.PlayerTitle] = ("action/m_playerProfile", Theme.Sand100),
        [UiModifierSource.World] = ("action/m_map", Theme.Sand100),
    };

    [Authored] public Image m_picture;
    [Authored] public Text m_lineA;
    [Authored] public Text m_lineB;
    [Authored] public Text m_value;

    static IUiLogicData Data => UiView.Data;

    /// <summary>
    /// The parts are wired in the callback of Add. The city picture stays until the first call of
    /// ShowSource or ShowSummary.
    /// </summary>
    public static ModifierSourceRow Build(SceneObject list)
    {
        var row = list.Row(Theme.Row72, "Source").SceneObject;
        var picture = row.Icon("action/m_city", Theme.Row56);
        var (first, second) = row.Pair("", "", Theme.Value);
        first.Transform.Parent!.SceneObject.Flexible();
        var value = row.Text("", Theme.Value, Align.MiddleRight, "Value");
        return row.Add<ModifierSourceRow>(r =>
        {
            r.m_picture = picture;
            r.m_lineA = first;
            r.m_lineB = second;
            r.m_value = value;
        });
    }

    /// <summary>
    /// The value comes ready as text, as ModifierShare.Format makes it; this method doesn't
    /// calculate amounts.
    /// </summary>
    public void ShowSource(UiModifierTarget target, UiModifierSource source, string value)
    {
        var (icon, color) = s_looks[source];
        var building = GrantingBuilding(target, source);
        bool hasBuilding = building != UiBuildingType.Invalid;
        // Empty for all other sources, and also when the city has no guardian. It can't compete
        // with a building, since GrantingBuilding gives Invalid for CityGuardian.
        string guardian = source == UiModifierSource.CityGuardian ? Data.GuardianDataProvider.GetCityGuardianName() : "";
        // The most exact picture wins: the building, then the guardian, then the icon of the
        // table. If Barracks grants a bonus, the row shows "building/Barracks" with the building's
        // name below. If no building is found for the source Building, it shows "action/m_city"
        // and the second line is hidden.
        Show(hasBuilding ? $"building/{building}" : guardian != "" ? $"guardian/{guardian}" : icon, UiTextTools.GetModifierSourceName(source),
            hasBuilding ? UiTextTools.GetBuildingName(building) : Origin(target, source), value);
        // Needed although the colour is constant, because ShowSummary may have left this line
        // gold.
        m_lineA.Color = Theme.Sand100;
        m_value.Color = color;
    }

    /// <summary>A total or a headline among the sources.</summary>
    /// <param name="icon">Empty for none.</param>
    public void ShowSummary(string icon, string title, string second, string value)
    {
        Show(icon, title, second, value);
        m_lineA.Color = m_value.Color = Theme.Gold400;
    }

    /// <summary>
    /// DivinePower and Building look up the building by target; other sources have none. Invalid is
    /// the sign for "none" that ShowSource tests.
    /// </summary>
    static UiBuildingType GrantingBuilding(UiModifierTarget target, UiModifierSource source) => source switch
    {
        UiModifierSource.DivinePower => Data.DivinePowersDataProvider.GetBuildingTypeFromModifierTarget(target),
        UiModifierSource.Building => Data.BuildingDataProvider.GetBuildingForBoostType(target),
        _ => UiBuildingType.Invalid,
    };

    /// <summary>
    /// Names what grants the bonus when it is not a building. The length patterns also fail on
    /// null, so a boost without an active item, or a city without a guardian, falls through to the
    /// empty text, which hides the second line.
    /// </summary>
    static string Origin(UiModifierTarget target, UiModifierSource source) => source switch
    {
        UiModifierSource.Alliance => UiTextTools.Localize("base.parade.modifier_source_alliance_research"),
        UiModifierSource.ItemBoost when Data.ModifierDataProvider.GetActiveBoostItemId(target) is { Length: > 0 } item => UiTextTools.GetItemName(item),
        UiModifierSource.Vip => UiTextTools.Fill("base.chat.link_label_vip_lvl", UiTextTools.FormatVipLevel(Data.PlayerDataProvider.GetVipLevel())),
        UiModifierSource.CityGuardian when Data.GuardianDataProvider.GetCityGuardianName() is { Length: > 0 } id => Data.GuardianDataProvider.GetName(id),
        _ => "",
    };

    void Show(string icon, string first, string second, string value)
    {
        // An empty name switches the image off instead of asking for a picture without a name.
        m_picture.Enabled = icon != "";
        if (icon != "") m_picture.Show(icon);
        m_lineA.Value = first;
        m_lineB.Value = second;
        // Set both ways on each call, so that a line hidden for one source comes back for the
        // next.
        m_lineB.SceneObject.SetActive(second != "");
        m_value.Value = value;
    }
}

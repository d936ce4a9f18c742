/*
 * Shows one proposed target with picture, name, level, coordinates and distance from the player's
 * city, and leads there on a click. Initialize works out the kind, fills the texts and keeps what
 * the click needs later. ShowKind picks picture and name together, and ShowName decides whether
 * the name blinks. Both buttons end in OnGoTo, which relies on the coordinates and EntityType set
 * by Initialize.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Places;
using Tarvenor.Ui.Widgets.Transitions;
using static Tarvenor.Model.Watchtowers.WatchtowerModel;

namespace Tarvenor.Ui.Screens.Watchtowers;

/// <summary>A target that the watchtower proposes. A click leads there.</summary>
public sealed class UiAffairsProposedTargetsListEntry : UiListEntry
{
    /// <summary>
    /// Kept for OnGoTo, because the target itself is not stored.
    /// </summary>
    IntVector2 m_coordinates;

    [Authored] public UiWorldmapEntityImage m_image;
    [Authored] public Text m_name, m_level, m_place;
    /// <summary>Calls attention to a dungeon with its last apostate.</summary>
    [Authored] public UiSimpleTextBlinker m_textBlinker;
    /// <summary>The player or his alliance is there already.</summary>
    [Authored] public SceneObject m_occupiedInfo;
    [Authored] public UiButton m_btGoTo;
    [Authored] public UiCoordinatesNavigator m_coordinatesNavigator;

    /// <summary>`AllianceBuilding` for a mine of the player's alliance, which is listed among the farming grounds.</summary>
    public WmEntityType EntityType { get; private set; }
    /// <summary>`Invalid` for anything but a farming ground.</summary>
    public UiResourceType FarmingGroundType { get; private set; }

    public void Initialize(WmEntityType mode, in WatchtowerEntry target)
    {
        (EntityType, FarmingGroundType) = target.allianceBuildingType != AllianceBuildingType.Invalid
            ? (WmEntityType.AllianceBuilding, UiResourceType.Invalid)
            : (mode, target.farmingGroundType);
        m_coordinates = target.coordinate;
        // ShowKind runs first, as its result is the name, and it sets the picture on the way.
        ShowName(ShowKind(target), target.lastApostate);
        m_level.Value = UiTextTools.Fill("base.watchtower.level_x", target.level);
        string distance = UiTextTools.FormatMapDistance(IntVector2.Distance(m_coordinates, Data.CityDataProvider.PlayerCityPosition), withPostfix: true);
        m_place.Value = $"X {m_coordinates.x}  Y {m_coordinates.y}   {distance}";
        // Either match is enough: a target held by another member of the player's alliance gets
        // the flag too.
        m_occupiedInfo.SetActive(target.occupiedByPlayerId == Data.PlayerDataProvider.GetId()
            || target.occupiedByAllianceId == Data.PlayerDataProvider.GetAllianceId());
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The row's own button and the pin do the same, so a click anywhere on the row leads to
        // the target.
        Get<UiButton>()!.SetClickCallback(OnGoTo);
        m_btGoTo.SetClickCallback(OnGoTo);
    }

    void ShowName(string name, bool lastApostate)
    {
        // The blinker is switched before the name is written, so that it can't replace a plain
        // name. Alpha goes back to 1 in case blinking has left the text faded.
        m_textBlinker.Enabled = lastApostate;
        m_name.Renderer.Alpha = 1;
        if (lastApostate) m_textBlinker.Initialize(name, UiTextTools.Localize("base.dungeons.lastapostate"));
        else m_name.Value = name;
    }

    /// <summary>Shows the picture for this kind of target, and returns the name of the kind.</summary>
    string ShowKind(in WatchtowerEntry target)
    {
        // The order of the checks matters. An alliance mine comes first, as in Initialize, so that
        // picture, name and EntityType agree. Farming grounds come before beasts, because they may
        // carry a monsterType too, which goes into their name.
        if (target.allianceBuildingType != AllianceBuildingType.Invalid)
        {
            m_image.SetAllianceBuildingType(target.allianceBuildingType);
            return UiTextTools.GetAllianceBuildingName(target.allianceBuildingType);
        }
        if (target.farmingGroundType != UiResourceType.Invalid)
        {
            m_image.SetFarmingGroundType(target.farmingGroundType);
            return UiTextTools.GetFarmingGroundTypeName(target.farmingGroundType, target.monsterType);
        }
        if (!string.IsNullOrEmpty(target.monsterType))
        {
            m_image.SetMonsterType(target.monsterType);
            return UiTextTools.GetMonsterName(target.monsterType);
        }
        // Whatever is neither building, farming ground nor beast counts as a dungeon. Its picture
        // depends on whether the last apostate is left, and its name is the same for all.
        m_image.SetDungeonType(target.lastApostate);
        return UiTextTools.Localize("base.dungeons.dungeon");
    }

    bool OnGoTo(UiButton button)
    {
        // Passes EntityType instead of the list's mode, so a mine found among the farming grounds
        // is selected as an alliance building.
        m_coordinatesNavigator.NavigateToAndSelect(m_coordinates, EntityType);
        return true;
    }
}

/*
 * Switches one image between a dungeon, a farming ground, a monster and an alliance building. The
 * setters go through ShowOnly, which hides the other parts, so a call replaces whatever an earlier
 * one showed.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.MapCards;

/// <summary>Shows the picture of one map entity. It has a part for each kind, of which at most one is visible; any of them may be missing.</summary>
public sealed class UiWorldmapEntityImage : UiBehaviour
{
    [Authored] public SceneObject? m_dungeonIcon, m_dungeonLastApostateIcon;
    [Authored] public UiIcon? m_guardianIcon, m_allianceBuildingIcon, m_farmingGroundIcon;

    public void SetFarmingGroundType(UiResourceType resource)
    {
        ShowOnly(m_farmingGroundIcon?.SceneObject);
        m_farmingGroundIcon?.SetFarmingGround(resource);
    }

    public void SetMonsterType(string monsterType)
    {
        ShowOnly(m_guardianIcon?.SceneObject);
        m_guardianIcon?.SetGuardian(monsterType);
    }

    public void SetAllianceBuildingType(AllianceBuildingType type)
    {
        ShowOnly(m_allianceBuildingIcon?.SceneObject);
        m_allianceBuildingIcon?.SetAllianceBuilding(type);
    }

    public void SetDungeonType(bool lastApostate) => ShowOnly(lastApostate ? m_dungeonLastApostateIcon : m_dungeonIcon);

    public void Clear() => ShowOnly(null);

    /// <summary>
    /// Null hides all parts. That is how Clear works, and also what happens when the part for the
    /// wanted kind is missing: the old picture goes and nothing takes its place.
    /// </summary>
    void ShowOnly(SceneObject? shown)
    {
        // A new part must be listed here too, or it would stay visible beside the others.
        ReadOnlySpan<SceneObject?> parts =
            [m_dungeonIcon, m_dungeonLastApostateIcon, m_guardianIcon?.SceneObject, m_allianceBuildingIcon?.SceneObject, m_farmingGroundIcon?.SceneObject];
        foreach (var part in parts) part?.SetActive(part == shown);
    }
}

/*
 * Looks up missions and tutorial blocks by id in dictionaries that IndexMissions builds from the
 * static data; an unknown id gives null.
 */
namespace Tarvenor.Frame.StartupData;

/// <summary>Missions and the tutorial.</summary>
public sealed partial class StartupDataModel
{
    Dictionary<string, Resp.MissionData> m_missionData = [];
    Dictionary<string, Resp.TutorialBlock> m_tutorialBlocks = [];

    public Resp.MissionData? GetMissionData(string id) => m_missionData.GetValueOrDefault(id);
    public int GetMissionAvailableHintMaxPalaceLevel() => m_staticData.missionAvailableHintMaxPalaceLevel;
    public Resp.TutorialBlock? GetTutorialBlock(string blockId) => m_tutorialBlocks.GetValueOrDefault(blockId);
    /// <summary>
    /// Searches the blocks for their order number, not their place in the list. Null if there is no
    /// tutorial or no such block.
    /// </summary>
    public string? GetTutorialBlockId(int order) => m_staticData.tutorialData?.blocks.Find(block => block.order == order)?.id;

    void IndexMissions()
    {
        m_missionData = Table(m_staticData.missions, mission => mission.id);
        m_tutorialBlocks = Table(m_staticData.tutorialData?.blocks ?? [], block => block.id);
    }
}

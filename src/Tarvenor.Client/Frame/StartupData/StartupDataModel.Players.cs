namespace Tarvenor.Frame.StartupData;

/// <summary>The player: VIP levels, avatars, and how long things may be.</summary>
public sealed partial class StartupDataModel
{
    Dictionary<int, Resp.VipLevelData> m_vipLevelData = [];

    public int VipMaxLevel { get; private set; }

    public Resp.VipLevelData? GetVipLevelData(int level) => m_vipLevelData.GetValueOrDefault(level);

    /// <summary>The last day of the list holds for all later days.</summary>
    public long GetVipLoginStreakPoints(int day) =>
        m_staticData.vipLoginStreakRewards?.rewardsByDay is { Count: > 0 } rewards ? rewards[Math.Clamp(day - 1, 0, rewards.Count - 1)].amount : 0;

    public bool HasAvatarData() => m_staticData.avatars.Count > 0;
    public List<int> GetValidAvatarIds() => [.. m_staticData.avatars.Select(avatar => avatar.id).Order()];
    public int GetMaximumTasksCount(Shr.TaskQueueType type) => m_staticData.taskQueueLimits.Find(limit => limit.queueType == type)?.maximum ?? 1;

    /// <summary>None unless the server names a chat. On Linux and macOS a path such as "/chat" counts as the absolute address of a file.</summary>
    public Uri? GetChatServerAddress() =>
        Uri.TryCreate(m_staticData.socketServerAddress, UriKind.Absolute, out var address) && !address.IsFile ? address : null;

    /// <summary>Work that has no more seconds left can be finished for nothing.</summary>
    public long GetFreeSpeedUpDurationSecs() => m_staticData.freeSpeedUp;
    public float GetBuildingDeconstructionDivisor() => m_staticData.buildingDeconstructionTimeDivisor;
    public int GetCityBurnedDuation() => m_staticData.cityBurnedDuration;
    public int GetTotalShieldDuration() => m_staticData.shieldDuration;
    public int GetRatingRequiredStarsForStoreRedirection() => m_staticData.ratingRequiredStarsForRedirection;
    public int GetPlayerNickNameMinLength() => m_staticData.nicknameMinLength;
    public int GetPlayerNickNameMaxLength() => m_staticData.nicknameMaxLength;
    public int GetPresetNameMaxLength() => m_staticData.marchPresetNameMaxLength;
    public int GetMailMaxSubjectLength() => m_staticData.maximumSubjectLength;
    public int GetMailMaxBodyLength() => m_staticData.maximumMailBodyLength;

    void IndexVip()
    {
        m_vipLevelData = UniqueTable(m_staticData.vipLevelData, data => data.level, data => data);
        VipMaxLevel = m_vipLevelData.Keys.DefaultIfEmpty().Max();
        VipFeatures.Initialize(m_staticData.vipBonusDataList);
    }
}

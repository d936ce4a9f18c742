using Tarvenor.Frame;

namespace Tarvenor.Model.PlayerProfiles;

/// <summary>The last profile that the server sent, of any player.</summary>
public sealed class PlayerProfileModel : TvModel
{
    Resp.PlayerProfile? m_loadedPlayerProfile;

    [Inject] public PlayerProfileChangedSignal PlayerProfileChangedSignal { get; set; }

    public void AddProfile(Resp.PlayerProfile profile)
    {
        if (m_loadedPlayerProfile != null) RecycleResponseObject(m_loadedPlayerProfile);
        m_loadedPlayerProfile = profile;
        PlayerProfileChangedSignal.Dispatch();
    }

    public Resp.PlayerProfile? GetPlayerProfile(int playerId) => m_loadedPlayerProfile?.playerInfo?.id == playerId ? m_loadedPlayerProfile : null;

    /// <summary>-1 if the stored profile has another name.</summary>
    public int GetProfileIdForName(string nickname) => m_loadedPlayerProfile?.playerInfo is { } player && player.name == nickname ? player.id : -1;
}

/*
 * Keeps the last known facts for each player id, and gives null for a player without an entry.
 */
using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Cities;

/// <summary>Short facts about cities of others, by player.</summary>
public sealed class MinimalCityInfoModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.MinimalCityInfo> m_infos;

    public MinimalCityInfoModel() => m_infos = new(this, 4);

    /// <summary>
    /// Null forgets the player; anything else replaces his former entry.
    /// </summary>
    public void Update(long playerId, Resp.MinimalCityInfo? info)
    {
        if (info == null) m_infos.Remove(playerId);
        else m_infos[playerId] = info;
    }

    public Resp.MinimalCityInfo? GetByPlayerId(long playerId) => m_infos.GetValueOrNull(playerId);
}

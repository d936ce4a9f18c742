/*
 * Posts an automatic line with the target, position, duration and id of a rally, if the player is
 * its initiator. Execute picks the key and the first two arguments by target type, and the local
 * Send adds the three that all cases share. If the target's data cannot be found, or its type has
 * no case, nothing is posted.
 */
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Wording;
using static Tarvenor.Model.AutoChats.AutoChatConstants;

namespace Tarvenor.Ui.Hud.AutoChats;

/// <summary>Calls the alliance to a rally that the player has started. The line links to it.</summary>
public sealed class AutoChatRallyMarchStartedCommand : AutoChatCommand
{
    [Inject] public Resp.RallyInfo Rally { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public ICityDataProvider CityDataProvider { get; set; }
    [Inject] public IAllianceBuildingsDataProvider AllianceBuildingsDataProvider { get; set; }
    [Inject] public IDungeonDataProvider DungeonDataProvider { get; set; }

    public override void Execute()
    {
        if (Rally.initiator?.playerInfo?.id != PlayerDataProvider.GetId()) return;
        int x = Rally.targetCoordinates?.x ?? 0, y = Rally.targetCoordinates?.y ?? 0;
        switch (Rally.targetType)
        {
            // Tag and name are joined here, since Arrange passes p[0] of this key on unchanged.
            case Shr.TargetType.TargetType_CITY when CityDataProvider.GetCity(x, y) is { } city:
                Send(KEY_RALLY_STARTED_TIMEINFO_CITY, UiTextTools.FormatPlayerName(city.AllianceTag, city.Name), Plain(city.PalaceLevel));
                break;
            // Tag and type are sent separately, and Arrange makes one name of them in the reader's
            // language.
            case Shr.TargetType.TargetType_ALLIANCE_BUILDING
                when AllianceBuildingsDataProvider.TryGetBuildingInfo(Rally.targetId, out var building) && building != null:
                Send(KEY_RALLY_STARTED_ALLIANCE_BUILDING, building.AllianceTag, building.Type.ToString());
                break;
            case Shr.TargetType.TargetType_DUNGEON when DungeonDataProvider.GetApostateData(Rally.targetChildId, out var apostate):
                Send(KEY_RALLY_STARTED_TIMEINFO_DUNGEON, apostate.Name, Plain(apostate.Level));
                break;
        }

        // These are exactly the five arguments that a line may have. A target at 12, 34 gives "x12
        // y34" as p[2]; Arrange reads p[3] as seconds and p[4] as the id to link to.
        void Send(string key, string target, string detail) =>
            SendAutoMessage(key, target, detail, $"x{Plain(x)} y{Plain(y)}", Plain(Rally.expiresAt - Rally.startedAt), Plain(Rally.id));
    }
}

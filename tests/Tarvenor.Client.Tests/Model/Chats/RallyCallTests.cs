/*
 * Runs the command for a started rally and checks the automatic message it sends to the alliance
 * chat. The player, the alliance channel and the dungeon are put into the rig's models first,
 * because the command reads them through the data providers when it executes. The chat service is
 * a proxy that only records texts, which are then formatted as a player would read them.
 */
using System.Reflection;
using Tarvenor.Model.Chats;
using Tarvenor.Model.Dungeons;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Data.Chats;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Hud.AutoChats;

namespace Tarvenor.Client.Tests.Model.Chats;

public sealed class RallyCallTests : IDisposable
{
    const int ME = 1, OTHER = 2;

    readonly FeatureRig _rig = new();

    public void Dispose() => _rig.Dispose();

    /// <summary>Records the text of each automatic message.</summary>
    public class Lines : DispatchProxy
    {
        public List<string> Texts { get; } = [];

        /// <summary>
        /// Receives all calls on the proxied interface. The text is the second argument of
        /// SendAutoMessage, so a changed parameter order breaks the cast or records the wrong
        /// value. DispatchProxy derives from this class at run time, so it can't be sealed.
        /// </summary>
        protected override object? Invoke(MethodInfo? method, object?[]? arguments)
        {
            if (method?.Name == nameof(ITvChatService.SendAutoMessage)) Texts.Add((string)arguments![1]!);
            return null;
        }
    }

    /// <summary>
    /// The 10 minutes match the 600 seconds between startedAt 1000 and expiresAt 1600. Target 9 is
    /// the apostate loaded below, and 8 is not among them.
    /// </summary>
    [Theory]
    [InlineData(ME, 9, "Rally against Fallen scribe (level 3) at x12 y34! Time to join: 10m\u00A00s. Show rally")]
    [InlineData(ME, 8, null)]               // the target no longer exists
    [InlineData(OTHER, 9, null)]
    public void The_player_who_starts_a_rally_calls_his_alliance(int initiator, long target, string? line)
    {
        _rig.Get<PlayerModel>().Initialize(new() { id = ME }, vipLevelUp: false);
        _rig.Get<TvChatModel>().AddChannel(new("alliance-1", ChatChannelType.Alliance), notify: false);
        // The rally names its target only by id, so the name and level in the expected text must
        // come from here.
        _rig.Get<DungeonInfoDataModel>().UpdateDungeonInfo(new() { id = 5, apostates = [new() { id = 9, level = 3, armyName = "APOSTATE_SCRIBE" }] });
        var chat = DispatchProxy.Create<ITvChatService, Lines>();
        new AutoChatRallyMarchStartedCommand
        {
            Rally = new()
            {
                id = 7,
                initiator = new() { playerInfo = new() { id = initiator } },
                targetType = Proto.Shared.TargetType.TargetType_DUNGEON,
                targetChildId = target,
                targetCoordinates = new() { x = 12, y = 34 },
                startedAt = 1000,
                expiresAt = 1600,
            },
            TvChatService = chat,
            ChatDataProvider = _rig.Get<IChatDataProvider>(),
            PlayerDataProvider = _rig.Get<IPlayerDataProvider>(),
            CityDataProvider = _rig.Get<ICityDataProvider>(),
            AllianceBuildingsDataProvider = _rig.Get<IAllianceBuildingsDataProvider>(),
            DungeonDataProvider = _rig.Get<IDungeonDataProvider>(),
        }.Execute();
        // Gives null if nothing was sent and throws if more than one message was, so a double call
        // fails too.
        Assert.Equal(line, ((Lines)(object)chat).Texts.Select(text => AutoChatHelper.FormatAutoChatMessage(text, allowLinks: false)).SingleOrDefault());
    }
}

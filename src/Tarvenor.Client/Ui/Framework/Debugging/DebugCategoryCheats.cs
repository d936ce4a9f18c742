/*
 * Offers admin calls as buttons of the debug window. Build lists captions with actions, and
 * Command wraps each action in an order that goes through Orders, with the caption as part of the
 * order. "Start over" differs: it asks first and then sends an order to the restart service. The
 * helpers below Build work out arguments from the game data at the time of the click, not when the
 * window is built.
 */
using Tarvenor.Frame.Admin;
using Tarvenor.Frame.Orders;
using Tarvenor.Frame.Restarts;
using Tarvenor.Model.Players;
using Tarvenor.Rules.Tables;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Ui.Framework.Debugging;

/// <summary>The developer commands that are needed most, as buttons.</summary>
public sealed class DebugCategoryCheats() : DebugCategory("Cheats")
{
    const int HOUR = 3600, ENEMY_SECONDS = 60, ALLIES = 15;

    /// <summary>
    /// The keys are the names of the protocol's enum members, taken with nameof so that a rename
    /// there breaks the build here.
    /// </summary>
    static readonly Dictionary<string, int> s_riches = new()
    {
        [nameof(ResourceName_GOLD)] = 5_000_000,
        [nameof(ResourceName_BRICK)] = 5_000_000,
        [nameof(ResourceName_FOOD)] = 5_000_000,
        [nameof(ResourceName_ANKHS)] = 100_000,
    };

    [Inject] public IAdminService Admin { get; set; }
    [Inject] public IRestartService RestartService { get; set; }
    [Inject] public OrderSender Orders { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }

    public override DebugCategoryType Category => DebugCategoryType.Cheats;

    /// <summary>
    /// The properties must be injected before this runs, because entries such as
    /// Admin.FinishAllWork bind to the service at once. The player's id is read at the click and is
    /// 0 while there is no PlayerInfo.
    /// </summary>
    public override void Build(SceneObject column) => AddButtons(column,
        Command("Fill the stores", () => Admin.SetResources(PlayerModel.PlayerInfo?.id ?? 0, s_riches)),
        Command("Ten of each item", () => Admin.AddAllItems(10)),
        Command("500 of each troop", () => Admin.AddTroops(PlayerModel.PlayerInfo?.id ?? 0, AllTroops().ToDictionary(UiEnumHelper.Convert, _ => 500))),
        Command("Fill the hospital", () => Admin.InjureTroops(PlayerModel.PlayerInfo?.id ?? 0, Casualties())),
        Command("Give a guardian", () => Admin.GiveGuardian(NextGuardian(), level: 1, evolution: 0)),
        Command("Capture a guardian", () => Admin.CaptureGuardian(playerName: "", NextCaptive())),
        Command("Finish all work", Admin.FinishAllWork),
        Command("Skip an hour", () => Admin.AdvanceClock(HOUR)),
        Command("Call the visitor", Admin.VisitorArrive),
        Command("Call an enemy", () => Admin.AttackMe(ENEMY_SECONDS)),
        Command("Max out the city", () => Admin.MaxCity()),
        Command("Fill the alliance", () => Admin.FillAlliance(ALLIES)),
        Command("Max alliance powers", Admin.MaxAllianceDivinePowers),
        Command("Call a rally", Admin.CallRally),
        Command("Become the ruler", () => Admin.SetTitle(UiView.Data.ThroneWarsDataProvider.GetTitles().FirstOrDefault(title => title.isRuler)?.title ?? "")),
        ("Start over", () => UiView.MessageBox?.ShowDialog("base.debug.restart_title", "base.debug.restart_question", _ => Restart(), null, negative: true)));

    /// <summary>The first kind that the player lacks. Empty when there is none, which the server refuses.</summary>
    static string NextGuardian() => GuardianTable.All.FirstOrDefault(kind => !UiView.Data.GuardianDataProvider.GuardianAlreadySummoned(kind.Id))?.Id ?? "";

    /// <summary>
    /// Goes through the table by the number of captives and starts again at its end: with 5 kinds
    /// and 7 captives, index 2 is next. The table must not be empty, or the remainder would divide
    /// by zero.
    /// </summary>
    static string NextCaptive() => GuardianTable.All[UiView.Data.GuardianDataProvider.GetAllEnemyGuardians().Count % GuardianTable.All.Count].Id;

    /// <summary>
    /// Fortifications are left out here, so they are neither added nor injured by the commands.
    /// </summary>
    static IEnumerable<UiTroopId> AllTroops() =>
        Enum.GetValues<UiTroopId>().Where(type => type != UiTroopId.INVALID && !UiView.Data.TroopDataProvider.IsFortification(type));

    /// <summary>An equal share of the free beds for each kind of troop in the city.</summary>
    static Dictionary<Shr.TroopId, int> Casualties()
    {
        var data = UiView.Data;
        var present = AllTroops().Where(type => data.TroopDataProvider.GetAmountInCity(type) > 0).ToList();
        int beds = data.BuildingDataProvider.GetTotalHospitalCapacity() - data.TroopHospitalProvider.GetUsedCapacity();
        // The inner Max avoids a division by zero when no troops are in the city, the outer one
        // keeps the share from falling to 0. With 100 free beds and 3 kinds each gets 33, and one
        // bed stays free.
        int each = Math.Max(1, beds / Math.Max(1, present.Count));
        // Take matters when there are fewer beds than kinds: with 2 beds and 5 kinds, the share is
        // 1 and two kinds get it. Min keeps a kind from losing more troops than it has in the
        // city.
        return present.Take(Math.Max(1, beds)).ToDictionary(UiEnumHelper.Convert, type => Math.Min(each, data.TroopDataProvider.GetAmountInCity(type)));
    }

    (string, Action) Command(string caption, Action send) => (caption, () => Orders.Send(new("cheat", caption), Admin, send));

    bool Restart() => Orders.Send(new("restart"), RestartService, () => RestartService.Restart(TutorialResetType.DISABLED));
}

/*
 * Gives guardian orders directly to GuardianOrders and compares the results in the client's data
 * providers; only the obelisk is operated by clicks. An order is answered later, so the tests let
 * time pass with Run or Until before they read its effect. Capture prepares a captive that can be
 * freed or sacrificed, and SetResource provides the amount an order will cost. Reload is used
 * after a change to a building, and also to check that results last.
 */
using Tarvenor.Frame.Admin;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Obelisks;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the client's guardian orders against the real server.</summary>
public sealed class GuardianOrderTests : IDisposable
{
    const string CROCODILE = "MONSTER_ASSASSIN_CROCODILE", TREE = "MONSTER_HEALER_TREE";

    readonly PlayRig _play = new();

    public GuardianOrderTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    static IUiLogicData Data => UiView.Data;
    static IGuardianDataProvider Guardians => Data.GuardianDataProvider;
    /// <summary>
    /// Fetched from the rig at each use, so that after Reload the orders in use at that moment are
    /// called.
    /// </summary>
    GuardianOrders Orders => _play.Get<GuardianOrders>();
    /// <summary>
    /// Requires a loaded player, so it can be read only after the city has been entered.
    /// </summary>
    long Power => _play.Get<PlayerModel>().PlayerInfo!.power;

    [Fact]
    public void A_guardian_is_summoned_guards_the_city_and_evolves_for_the_shown_material()
    {
        // Taken before the summoning, so that the later comparison covers the guardian's whole
        // power and not only what the evolution adds.
        long powerBefore = Power;
        Assert.Equal(CROCODILE, Guardians.FindAnyEvolvableOrSummonableGuardian(out _));
        Assert.True(Orders.Summon(CROCODILE));
        // No time has passed since the first order, so the client itself must refuse the
        // repetition while the answer is still due.
        Assert.False(Orders.Summon(CROCODILE));
        _play.Run(1);
        long id = Guardians.GetUniqueIdOwn(CROCODILE);
        Assert.Equal((UiGuardianState.Summoned, 0), (Guardians.GetState(id), Guardians.GetOwnedMaterial(CROCODILE)));

        Orders.SetAsCityGuardian(id);
        // Exactly the shown price: if the server took any other amount, the rest would not be 0
        // afterwards.
        SetResource($"MONSTERMATERIAL_{CROCODILE}", Guardians.GetRequiredMaterial(id, CROCODILE));
        Orders.Evolve(CROCODILE);
        _play.Run(1);
        Assert.Equal((1, 0), (Guardians.GetEvolution(id), Guardians.GetOwnedMaterial(CROCODILE)));
        Assert.Equal(powerBefore + Guardians.GetPower(id), Power);
        Assert.True(Data.ModifierDataProvider.IsBuildingBoostedByGuardiansCityBoost(UiBuildingType.Barracks));
        // The city guardian speeds up training by 6% after one evolution: 1060 / 1.06 = 1000.
        Assert.Equal(1000, Data.ModifierDataProvider.ApplyDurationModifiers(1060, UiModifierTarget.TrainSpeed));

        bool wasRefused = false;
        // The first evolution used up the material, so this one must fail. Both the callback and
        // the message to the player are expected.
        Orders.Evolve(CROCODILE, failed: _ => wasRefused = true);
        _play.Until(() => _play.Sees("Not enough resources"), "told of the refusal");
        Assert.True(wasRefused);

        _play.Reload();
        // After the reload the data come from the server again, so this shows that the city
        // guardian and the evolution were stored there.
        Assert.Equal((CROCODILE, 1), (Guardians.GetCityGuardianName(), Guardians.GetEvolution(id)));
    }

    [Fact]
    public void One_captive_is_released_and_one_is_sacrificed_for_a_boost()
    {
        // The palace is changed outside the running client, which learns of it through Reload.
        _play.EditBuilding(slot: 1, palace => palace.Level = 6);
        _play.Reload();
        var removed = new List<long>();
        // Added after the reload and before the orders, so that no removal is missed.
        _play.Get<GuardianRemovedSignal>().AddListener(gone => removed.Add(gone.Id));
        long freed = Capture(CROCODILE), sacrificed = Capture(TREE);
        Assert.True(Guardians.CanSacrifice());

        SetResource("DAGGERS", (int)Guardians.GetSacrificeCost(sacrificed));
        Orders.SetFree(freed);
        Orders.Sacrifice(sacrificed);
        _play.Run(2);
        // Only the sacrifice raises the signal; setting a captive free removes it without one, so
        // the freed id must not be in the list.
        Assert.Equal([sacrificed], removed);
        Assert.False(Guardians.HasEnemyGuardianCaptured());
        Assert.Equal(0, Data.CityResourcesDataProvider.GetValue(UiResourceType.Daggers));
        Assert.True(Data.ModifierDataProvider.IsUnexpiredSacrificeBoostAvailable());
        Assert.Equal(UiModifierSource.SacrificedGuardian, Data.ModifierDataProvider.GetActiveModifierBoostSource(UiModifierTarget.FoodProduction));
    }

    [Fact]
    public void The_obelisk_sets_the_captives_free()
    {
        _play.EditBuilding(slot: 1, palace => palace.Level = 6);
        _play.Reload();
        Capture(CROCODILE);
        Capture(TREE);
        _play.ClickBuilding(slot: 5);
        _play.WaitFor(DialogType.Building);
        // The text proves that both captives were counted before the button is pressed.
        Assert.True(_play.Sees("2 captive guardians"));
        _play.Rig.Click(_play.Seen<UiShieldObstacleGuardians>().m_actionBtn);
        // Waits for the data and for the screen, since the open dialog has to notice the change as
        // well.
        _play.Until(() => !Guardians.HasEnemyGuardianCaptured() && !_play.Sees("2 captive guardians"), "without captives");
    }

    /// <summary>Returns the id of a captive that is ready to be sacrificed.</summary>
    long Capture(string kind)
    {
        _play.Get<IAdminService>().CaptureGuardian("", kind);
        _play.Run(1);
        // Looks the captive up by kind, so several may be held at once, but only one of each kind.
        long id = Guardians.GetUniqueId(Guardians.GetAllEnemyGuardians().Single(captive => captive.m_guardianId == kind));
        // Ends the state that the capture began, so that a test need not wait for its time to run
        // out.
        _play.Get<IAdminService>().FinishGuardianState(id);
        _play.Run(1);
        return id;
    }

    /// <summary>
    /// Takes the name without the common prefix: "DAGGERS" becomes "ResourceName_DAGGERS".
    /// </summary>
    void SetResource(string name, int amount) =>
        _play.Command("resource/set", new Shr.ResourceItemList { items = [new() { resourceName = $"ResourceName_{name}", amount = amount }] });
}

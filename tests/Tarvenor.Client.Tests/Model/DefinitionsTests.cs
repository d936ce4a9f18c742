/*
 * Checks the lookups that the game makes in the static definitions sent at startup: buildings,
 * slots, item packages, guardians, brackets, VIP levels and the chat server. Most tests pass a
 * small handmade definition set through Load and query the model, so the expected values follow
 * from the few entries shown. The VIP test feeds its own VipFeatures object instead, and the last
 * test writes and reads the cache on disk, for which it needs a TestRig.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Vip;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Model;

public class DefinitionsTests
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test and each data row, so no definitions
    /// leak from one to the next.
    /// </summary>
    readonly StartupDataModel _model = new();

    /// <summary>
    /// The count is the highest level plus one, because level 0 has a place too: levels 1 and 3
    /// give 4. Gaps and levels beyond the end return null instead of throwing.
    /// </summary>
    [Fact]
    public void Buildings_may_lack_levels()
    {
        var palace = Shr.BuildingType.BuildingType_PALACE;
        Load(new() { buildingData = { new() { buildingType = palace, level = 1 }, new() { buildingType = palace, level = 3 } } });
        Assert.Equal(4, _model.GetLevelCount(palace));
        Assert.Equal([false, true, false, true, false], Enumerable.Range(0, 5).Select(level => _model.GetBuildingData(palace, level) != null));
    }

    /// <summary>
    /// The rules are a list in which the first entry belongs to palace level 1. Level 0 falls back
    /// to that first rule, and level 9 is beyond the three entries and gets the last.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 1)]
    [InlineData(3, 3)]
    [InlineData(9, 3)]
    public void The_last_building_rule_holds_for_all_higher_palaces(int palaceLevel, int amount)
    {
        var farm = Shr.BuildingType.BuildingType_FARM;
        Load(new()
        {
            buildRules = { new() { buildingType = farm, buildRule = { new() { maxAmount = 1 }, new() { maxAmount = 2 }, new() { maxAmount = 3 } } } },
        });
        Assert.Equal(amount, _model.GetBuildRule(farm, palaceLevel)?.maxAmount);
    }

    /// <summary>
    /// The end slot is exclusive when slots are listed, so 14 is absent from 10 to 13, but
    /// inclusive when a single slot is looked up. A failed lookup must also empty the set it is
    /// given: the Farm from slot 14 is gone after slot 15.
    /// </summary>
    [Fact]
    public void The_last_slot_of_an_area_belongs_to_it_only_when_asked_for()
    {
        Load(new() { cityAreaBuildRule = { new() { startBuildingSlot = 10, endBuildSlot = 14, buildingType = { Shr.BuildingType.BuildingType_FARM } } } });
        var slots = new HashSet<int>();
        _model.GetAllBuildingSlots(slots);
        Assert.Equal([10, 11, 12, 13], slots);
        var allowed = new HashSet<UiBuildingType>();
        Assert.True(_model.GetAllowedBuildingsForSlot(14, allowed));
        Assert.Equal([UiBuildingType.Farm], allowed);
        Assert.False(_model.GetAllowedBuildingsForSlot(15, allowed));
        Assert.Empty(allowed);
    }

    /// <summary>
    /// Of the four items just "a" qualifies: "b" costs nothing, "c" holds less than one whole unit,
    /// and "d" names its resource without the prefix that the enum's names carry.
    /// </summary>
    [Fact]
    public void Only_items_with_a_price_and_a_content_are_packages()
    {
        Load(new()
        {
            itemData =
            {
                Gold("a", ankhs: 5, amount: 100),
                Gold("b", ankhs: 0, amount: 100),
                Gold("c", ankhs: 5, amount: 0.5),
                Gold("d", ankhs: 5, amount: 100, "GOLD"),
            },
        });
        Assert.Equal(1, _model.GetResourcePackageCount());
        Assert.True(_model.GetResourcePackage(0, out int ankhs, out int resources, out var type));
        Assert.Equal((5, 100, UiResourceType.Gold), (ankhs, resources, type));
        Assert.False(_model.GetResourcePackage(1, out _, out _, out _));
        // The helper prices its items for the default store, so another store has no cost for "a".
        // The ore is not among the loaded items and must still be found, so Initialize may not
        // limit the model to what the server sent.
        Assert.Null(_model.GetCost("a", UiResourceType.Ankh, UiItemStoreType.AllianceShop));
        Assert.NotNull(_model.GetItem("CraftingMaterialOreEpic"));
    }

    /// <summary>
    /// Rarity ascends, which puts the epic "beta" last, and the guardian that can't be hunted leads
    /// its rarity. Names descend without regard to case, as an ordinal order would put "alpha"
    /// before "Zeta". The ids "Beta" and "beta" still remain two guardians.
    /// </summary>
    [Fact]
    public void Guardians_are_sorted_by_rarity_then_premium_then_name_backwards()
    {
        Load(new()
        {
            guardian =
            {
                new() { guardianId = "beta", rarity = Resp.GuardianRarity.GuardianRarity_EPIC },
                new() { guardianId = "alpha" },
                new() { guardianId = "Zeta" },
                new() { guardianId = "Beta" },
                new() { guardianId = "gift", notHuntable = true },
            },
        });
        Assert.Equal(["gift", "Zeta", "Beta", "alpha", "beta"], _model.GetGuardianIds());
    }

    /// <summary>
    /// Load is not called here, so the brackets come from the model's fallback. In these rows it
    /// rises by one per level from 15 on: 15 gives 3, 20 gives 8, 21 gives 9.
    /// </summary>
    [Theory]
    [InlineData(4, 0)]
    [InlineData(12, 2)]
    [InlineData(15, 3)]
    [InlineData(20, 8)]
    [InlineData(21, 9)]
    public void Brackets_without_definitions(int palaceLevel, int bracket) => Assert.Equal(bracket, _model.GetBracketByPalaceLevel(palaceLevel));

    [Fact]
    public void A_vip_level_shows_what_is_new_better_and_next()
    {
        var features = new VipFeatures();
        features.Initialize(
        [
            Vip(1, (Shr.ModifierTarget.ModifierTarget_TRAIN_SPEED, 0.1f)),
            Vip(2, (Shr.ModifierTarget.ModifierTarget_TRAIN_SPEED, 0.2f), (Shr.ModifierTarget.ModifierTarget_MARCH_AMOUNT, 1)),
        ]);
        // The list is filled anew by both calls. At level 1 the march bonus of level 2 appears as
        // locked; at level 2 it is new, while train speed has improved from 0.1 to 0.2.
        var shown = new List<VipModifier>();
        features.GetVipModifierList(1, shown, ignoreLocked: false);
        Assert.Equal([(UiModifierTarget.TrainSpeed, VipFeatureState.None), (UiModifierTarget.MarchAmount, VipFeatureState.Locked)],
            shown.Select(m => (m.ModifierTarget, m.FeatureState)));
        features.GetVipModifierList(2, shown, ignoreLocked: false);
        Assert.Equal([VipFeatureState.Improved, VipFeatureState.New], shown.Select(m => m.FeatureState));
        // The first additional march comes with level 2. Train speed, already granted at level 1,
        // has no level that unlocks it and gives -1.
        Assert.Equal((2, -1), (features.GetUnlockLevelForAdditionalMarch(0), features.GetUnlockLevel(UiModifierTarget.TrainSpeed)));
    }

    [Theory]
    [InlineData("ws://localhost:1/chat", true)]
    [InlineData("/chat", false)]                    // on Linux an absolute address, that of a file
    [InlineData("", false)]
    public void Only_an_address_on_the_network_is_a_chat_server(string address, bool isServer)
    {
        Load(new() { socketServerAddress = address });
        Assert.Equal(isServer, _model.GetChatServerAddress() != null);
    }

    [Fact]
    public void Credentials_are_not_kept_on_the_disk()
    {
        using var rig = new TestRig();
        var service = new Resp.Service { url = "https://SECRET", username = "SECRET", password = "SECRET" };
        Assert.True(StaticDataCache.Write(new() { hash = "hash", data = new() { localizationService = service, shieldDuration = 5 } }));
        Assert.Equal(5, StaticDataCache.Read("hash")!.data!.shieldDuration);
        // AttributesToSkip = 0 includes hidden and system files, which the default options would
        // pass over. The successful read above shows that the cache was really written, so the
        // search does not pass merely for lack of a file.
        Assert.All(Directory.GetFiles(Device.DataFolder, "*", new EnumerationOptions { RecurseSubdirectories = true, AttributesToSkip = 0 }),
            file => Assert.DoesNotContain("SECRET", File.ReadAllText(file)));
    }

    void Load(Resp.StaticStartupData data) => _model.Initialize(data, "hash");

    /// <summary>
    /// The amount is a double, as in the message, which allows fractions below one unit.
    /// </summary>
    static Resp.ItemData Gold(string id, int ankhs, double amount, string resource = "ResourceName_GOLD") => new()
    {
        itemId = id,
        itemCategory = Shr.ItemCategory.ItemCategory_RESOURCE,
        effectMetadata = new() { effectType = Shr.EffectType.EffectType_ADD_RESOURCE, parameterType = resource, parameterValue = amount },
        storeCost =
        {
            new() { storeType = Shr.ItemStoreType.ItemStoreType_DEFAULT, cost = new() { resourceName = Shr.ResourceName.ResourceName_ANKHS, amount = ankhs } },
        },
    };

    static Resp.VipBonusDataList Vip(int level, params (Shr.ModifierTarget Target, float Factor)[] modifiers)
    {
        var bonus = new Resp.VipBonusData();
        bonus.modifiers.AddRange(modifiers.Select(m => new Resp.VipModifier { target = m.Target, values = new() { factor = m.Factor } }));
        return new() { level = level, bonuses = { bonus } };
    }
}

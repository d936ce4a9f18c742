using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.MapCards;

/// <summary>The loot that can be won: the given rewards, else those of an apostate of the selected dungeon, else those of the selected monster.</summary>
public sealed class UiPossibleLootList : UiClonableList
{
    public long ApostateId
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            NotifyDirty();
        }
    }

    public IReadOnlyList<Resp.Reward>? Rewards
    {
        get;
        set
        {
            field = value;
            NotifyDirty();
        }
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        BeginRefill();
        foreach (var reward in Rewards ?? GetSelectedLoot()) ((UiPossibleLootListEntry)AddEntry()).SetReward(reward);
        EndRefill();
    }

    IEnumerable<Resp.Reward> GetSelectedLoot() => SelectionModel.SelectedWmEntityType switch
    {
        WmEntityType.Dungeon => Data.DungeonDataProvider.GetPossibleRewards(ApostateId) ?? [],
        WmEntityType.Monster => GetMonsterLoot(Data.MonsterDataProvider.GetMonsterType(), Data.MonsterDataProvider.GetLevel()),
        _ => [],
    };

    /// <summary>The monster's material comes first, and only once even if the loot table lists it too.</summary>
    static IEnumerable<Resp.Reward> GetMonsterLoot(string type, int level)
    {
        if (type == "") return [];
        var material = new Resp.Reward
        {
            category = "RESOURCE",
            type = $"MONSTERMATERIAL_{type}",
            amount = Data.MonsterDataProvider.GetHighestPossibleMaterialLoot(type, level),
        };
        return Data.MonsterDataProvider.GetBestPossibleLoot(type, level).Where(reward => reward.type != material.type).Prepend(material);
    }
}

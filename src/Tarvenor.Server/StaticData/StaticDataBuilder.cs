namespace Tarvenor.Server.StaticData;

/// <summary>Builds the game's definitions, which clients load once, from the tables in `Tarvenor.Rules`.</summary>
public static class StaticDataBuilder
{
    /// <summary>The order matters, because chapters may extend what an earlier one has written.</summary>
    public static Resp.StaticStartupData Build(Pace pace)
    {
        var data = new Resp.StaticStartupData { availablePaymentOfferTags = ["CM_COMMON", "CM_EPIC", "CM_LEGENDARY"] };
        LimitChapter.Write(data, pace);
        ModifierChapter.Write(data);
        ResourceChapter.Write(data);
        BuildingChapter.Write(data, pace);
        TroopChapter.Write(data, pace);
        ItemChapter.Write(data);
        GuardianChapter.Write(data);
        GearChapter.Write(data, pace);
        ResearchChapter.Write(data, pace);
        MissionChapter.Write(data);
        PlayerChapter.Write(data);
        ActivityChapter.Write(data);
        MapChapter.Write(data, pace);
        AllianceChapter.Write(data, pace);
        EventChapter.Write(data);
        TutorialChapter.Write(data);
        return data;
    }
}

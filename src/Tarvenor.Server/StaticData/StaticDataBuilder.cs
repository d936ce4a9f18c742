namespace Tarvenor.Server.StaticData;

/// Writes the game's definitions, which every client loads once, from the tables that both sides share.
static class StaticDataBuilder
{
    public static Resp.StaticStartupData Build(Pace pace)
    {
        var data = new Resp.StaticStartupData();
        BuildingChapter.Write(data, pace);
        LimitChapter.Write(data, pace);
        return data;
    }
}

namespace Tarvenor.Server.Services.Research;

/// A divine power with the temple that researches it and the level which that temple needs.
sealed record TemplePower(Resp.DivinePower Definition, Shr.BuildingType Temple, int TempleLevel)
{
    public string Id => Definition.id;
}

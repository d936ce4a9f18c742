namespace Tarvenor.Server.Services.Research;

/// <summary>A divine power with its temple and the temple level that it requires.</summary>
sealed record TemplePower(Resp.DivinePower Definition, Shr.BuildingType Temple, int TempleLevel)
{
    public string Id => Definition.id;
}

namespace Tarvenor.Model.CityResources;

/// Hears of the stocks of the city. There is nothing to ask for.
public interface ICityResourcesService;

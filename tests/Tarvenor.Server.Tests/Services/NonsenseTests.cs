/*
 * Finds the server's request methods by reflection and calls them with random messages. The test
 * first prepares a rich world and collects its ids in _numbers, then Make fills each message
 * recursively from _numbers, s_words and _dice. Refusals are welcome, and only an answer of error
 * group 1 fails the test at once.
 */
using System.Collections;
using System.Reflection;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Tests.Services.AllianceBuildings;

namespace Tarvenor.Server.Tests.Services;

/// <summary>Sends invalid requests, which must be refused. Internal errors of the server would fail the test at its end.</summary>
public sealed class NonsenseTests : BuildingTest
{
    const int ROUNDS = 8;
    const BindingFlags ANY = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    static readonly string[] s_words = ["", "x", "a\u0001b", new('y', 5000), "ITEM_SPEEDUP_300", "DP_TROOP_ATTACK_1", "MONSTER_ASSASSIN_CROCODILE", "Player1"];

    /// <summary>
    /// The fixed seed repeats the same sequence of choices, which helps to reproduce a failure.
    /// </summary>
    readonly Random _dice = new(1);
    long[] _numbers = [];

    [Fact]
    public async Task Nonsense_makes_no_request_fail()
    {
        long citadel = (await PlaceCitadel()).buildingId;
        await Server.Developer.Run(ME, "city/max_city");
        var state = await State();
        // Extreme values are mixed with ids that exist, so that some requests get past the first
        // lookup.
        _numbers = [0, 1, -1, 25, int.MaxValue, long.MinValue, ME, FRIEND_ID, Alliance, citadel, state.city!.city!.id, state.inventoryItem[0].id];
        // Message stays null for a method without a message parameter, and such a request is sent
        // without a body.
        var methods =
            from type in typeof(GameServiceAttribute).Assembly.GetTypes()
            let service = type.GetCustomAttribute<GameServiceAttribute>()
            where service != null
            from method in type.GetMethods(ANY)
            from mark in method.GetCustomAttributes<MethodAttribute>()
            select (Address: $"{service.Name}/{mark.Name}", Message: method.GetParameters().Select(p => p.ParameterType).FirstOrDefault(IsMessage));
        // The whole list is run eight times over, so later rounds meet a world that earlier
        // requests have changed.
        foreach (var (address, message) in Enumerable.Repeat(methods.ToArray(), ROUNDS).SelectMany(all => all))
        {
            var answer = await Player.Ask(address, message == null ? null : (WireMessage)Make(message, depth: 0)!);
            Assert.False(answer is Resp.GameError { errorGroup: 1 }, address);
        }
    }

    static bool IsMessage(Type type) => type.IsSubclassOf(typeof(WireMessage));

    object? Make(Type type, int depth)
    {
        if (type == typeof(string)) return s_words[_dice.Next(s_words.Length)];
        if (type == typeof(bool)) return _dice.Next(2) == 0;
        if (type.IsEnum) return Enum.GetValues(type) is var members ? members.GetValue(_dice.Next(members.Length)) : null;
        // Clamping turns long.MinValue into int.MinValue, which an int field can hold without an
        // overflow.
        if (type.IsPrimitive) return Convert.ChangeType(Math.Clamp(_numbers[_dice.Next(_numbers.Length)], int.MinValue, int.MaxValue), type);
        object made = Activator.CreateInstance(type)!;
        // Objects at depth 4 stay as created, which ends the recursion for messages that contain
        // their own type.
        if (depth > 3) return made;
        if (made is IList list)
            for (int i = _dice.Next(3); i > 0; i--) list.Add(Make(type.GenericTypeArguments[0], depth + 1));
        else
            foreach (var field in type.GetProperties().Where(property => property.CanWrite)) field.SetValue(made, Make(field.PropertyType, depth + 1));
        return made;
    }
}

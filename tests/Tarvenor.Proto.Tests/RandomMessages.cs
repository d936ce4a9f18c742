/*
 * Fills messages with pseudo-random values by reflection, as input for tests of encoding and
 * decoding. Create walks the writable properties and asks Value for their contents; Value returns
 * a plain value or calls Create one level deeper for a nested message. The draws come from one
 * Random, so the same seed and the same order of calls give the same messages.
 */
using System.Collections;

namespace Tarvenor.Proto.Tests;

/// <summary>Creates messages of any type with a value in every field.</summary>
sealed class RandomMessages(int seed)
{
    readonly Random _dice = new(seed);

    /// <summary>
    /// From depth 5 single nested messages stay unset, and from depth 3 a list gets at most one
    /// element, which keeps types that contain themselves from growing without end.
    /// </summary>
    public WireMessage Create(Type type, int depth = 0)
    {
        var message = (WireMessage)Activator.CreateInstance(type)!;
        foreach (var field in type.GetProperties().Where(property => property.CanWrite))
        {
            // An array is an IList, too, but of fixed size, so Add would throw on a byte[].
            if (field.GetValue(message) is IList list and not byte[])
                for (int count = _dice.Next(depth < 3 ? 4 : 2); count > 0; count--) list.Add(Value(field.PropertyType.GenericTypeArguments[0], depth));
            else if (depth < 5 || !typeof(WireMessage).IsAssignableFrom(field.PropertyType))
                field.SetValue(message, Value(field.PropertyType, depth));
        }
        return message;
    }

    /// <summary>
    /// A text of 64 or more é takes at least 128 bytes in UTF-8, so lengths that need two bytes can
    /// occur.
    /// </summary>
    object Value(Type type, int depth) => type switch
    {
        _ when type.IsEnum => Enum.GetValues(type).GetValue(_dice.Next(Enum.GetValues(type).Length))!,
        _ when type == typeof(int) => (int)Number(),
        _ when type == typeof(uint) => (uint)Number(),
        _ when type == typeof(long) => Number(),
        _ when type == typeof(ulong) => (ulong)Number(),
        _ when type == typeof(bool) => _dice.Next(2) == 1,
        _ when type == typeof(float) => _dice.NextSingle(),
        _ when type == typeof(double) => _dice.NextDouble(),
        _ when type == typeof(string) => new string(_dice.Next(10) == 0 ? '\u00e9' : 'a', _dice.Next(70)),
        _ when type == typeof(byte[]) => new byte[_dice.Next(5)],
        _ => Create(type, depth + 1),
    };

    /// <summary>Returns numbers of all lengths, half of them negative.</summary>
    long Number() => _dice.NextInt64(long.MinValue, long.MaxValue) >> _dice.Next(64);
}

/*
 * Walks a method's IL bytes one instruction at a time and lazily resolves the token of each that
 * names a method; exact operand sizes keep the walk in step.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace Playhouse.Engine.Platform;

/// <summary>Reads from a method's intermediate code which others it calls.</summary>
static class Callees
{
    const byte FirstOfTwo = 0xFE;

    /// <summary>
    /// Keyed by the signed value: two-byte codes are negative, so FE 01 is looked up as -511.
    /// </summary>
    static readonly Dictionary<short, OpCode> instructions =
        typeof(OpCodes).GetFields().Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static code => code.Value);

    /// <summary>Methods and constructors, with the types that generic ones get here.</summary>
    public static IEnumerable<MethodBase> Of(MethodBase method)
    {
        // Without a body, as in abstract methods, the walk ends at once.
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        var ofType = method.DeclaringType!.GenericTypeArguments;
        // Constructors throw when asked for generic arguments, hence the check.
        var ofMethod = method.IsGenericMethod ? method.GetGenericArguments() : null;
        for (var at = 0; at < code.Length;)
        {
            var instruction = instructions[code[at] == FirstOfTwo ? (short)(FirstOfTwo << 8 | code[at + 1]) : code[at]];
            // Now at the operand. InlineMethod also covers newobj and ldftn, so constructors and
            // delegate targets come out too.
            at += instruction.Size;
            if (instruction.OperandType == OperandType.InlineMethod)
                yield return method.Module.ResolveMethod(BitConverter.ToInt32(code, at), ofType, ofMethod)!;
            at += OperandSize(instruction.OperandType, code, at);
        }
    }

    /// <summary>
    /// A switch holds a count, then four bytes a target: three targets take 16.
    /// </summary>
    static int OperandSize(OperandType kind, byte[] code, int at) => kind switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, at),
        _ => 4,
    };
}

/*
 * Carries one number, the stage's, to the client in protobuf form.
 */
namespace Data;

[ProtoContract]
public sealed class ReturnIntoWorldBoss
{
    [ProtoMember(1)] public int StageIdent { get; set; }
}
